import { LoggedInFragment } from './LoggedInFragment'
import { LoggedInV2Fragment } from './LoggedInV2Fragment'
import { LoggedOutFragment } from './LoggedOutFragment'
import { LoggedOutV2Fragment } from './LoggedOutV2Fragment'
import { useScreenContext } from './ScreenContext'

export function StartContent() {
  const { isLoginCarouselRevampEnabled, isLoading, shouldShowLoggedInContent } = useScreenContext()
  // Only for a moment: the phone's own store is being read.
  if (isLoading) return null
  if (isLoginCarouselRevampEnabled) return shouldShowLoggedInContent ? <LoggedInV2Fragment /> : <LoggedOutV2Fragment />
  return shouldShowLoggedInContent ? <LoggedInFragment /> : <LoggedOutFragment />
}
