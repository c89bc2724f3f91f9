import type { ReactElement } from 'react'

// A ".tsx" like its sibling for the web: the bundler looks for all platforms of one ending before the next.

/** What a navigator lays around a screen. A route that a link has opened has a `path`. */
export type ScreenLayout = (screen: {
  route: { key: string; name: string; path?: string; params?: object }
  children: ReactElement
}) => ReactElement

export type WithLayout<NavigatorProps> = Omit<NavigatorProps, 'screenLayout'> & { screenLayout?: ScreenLayout }

/** On a phone the system itself puts covered screens to rest. */
export const coveredScreens = (screenLayout?: ScreenLayout) => ({ screenLayout })
