import { LoggedInFragment } from './LoggedInFragment'
import { LoggedInV2Fragment } from './LoggedInV2Fragment'
import { LoggedOutFragment } from './LoggedOutFragment'
import { LoggedOutV2Fragment } from './LoggedOutV2Fragment'
import { useScreenContext } from './ScreenContext'
import { StartFrame } from './StartFrame'

export function StartContent() {
  const { isLoginCarouselRevampEnabled, isLoading, shouldShowLoggedInContent } = useScreenContext()
  if (isLoading) return <StartFrame />
  if (isLoginCarouselRevampEnabled) return shouldShowLoggedInContent ? <LoggedInV2Fragment /> : <LoggedOutV2Fragment />
  return shouldShowLoggedInContent ? <LoggedInFragment /> : <LoggedOutFragment />
}
