import { LoggedInV2Fragment } from '../carousel/LoggedInV2Fragment'
import { LoggedOutV2Fragment } from '../carousel/LoggedOutV2Fragment'
import { LoggedInFragment } from './LoggedInFragment'
import { LoggedOutFragment } from './LoggedOutFragment'
import { useScreenContext } from './ScreenContext'
import { StartFrame } from './StartFrame'

export function StartContent() {
  const { isLoginCarouselRevampEnabled, isLoading, shouldShowLoggedInContent } = useScreenContext()
  if (isLoading) return <StartFrame />
  if (isLoginCarouselRevampEnabled) return shouldShowLoggedInContent ? <LoggedInV2Fragment /> : <LoggedOutV2Fragment />
  return shouldShowLoggedInContent ? <LoggedInFragment /> : <LoggedOutFragment />
}
