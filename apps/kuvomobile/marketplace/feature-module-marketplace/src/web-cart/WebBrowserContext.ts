import type { PageControls } from '@kuvo/ui-components'
import { createContext, type RefObject, useRef, useState } from 'react'

interface NavState {
  url: string
}

interface WebBrowser {
  /** Where the page is; nothing before the first one. */
  navState: NavState | null
  setNavState: (state: NavState | null) => void
  webViewRef: RefObject<PageControls | null>
  /** Shows that a page begins to load. */
  progressStartAnimationRef: RefObject<(() => void) | null>
}

/** The web cart's browser, for all that the screen shows around it. */
export const WebBrowserContext = createContext<WebBrowser>({
  navState: null,
  setNavState: () => {},
  webViewRef: { current: null },
  progressStartAnimationRef: { current: null },
})

export function useWebBrowserContext(): WebBrowser {
  const [navState, setNavState] = useState<NavState | null>(null)
  const webViewRef = useRef<PageControls>(null)
  const progressStartAnimationRef = useRef<() => void>(null)
  return { navState, setNavState, webViewRef, progressStartAnimationRef }
}
