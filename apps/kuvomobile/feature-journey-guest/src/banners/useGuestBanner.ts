/*
 * Works out which banner state belongs to the open route and puts it into the shared context.
 * Without a provider there is no setter, and the call does nothing.
 */
import { use } from 'react'
import { CollapsibleBannerContext } from './CollapsibleBannerContext'
import { GET_START_BANNER_SCREENS } from './GET_START_BANNER_SCREENS'

export interface OpenRoute {
  name: string
  state?: { index?: number; routes: readonly OpenRoute[] }
}

/** Lets the banner follow the guest from screen to screen. */
export function useGuestBanner() {
  const { setBannerState } = use(CollapsibleBannerContext)
  return {
    validateBannerState(route: OpenRoute) {
      // A tab without state counts as "default", otherwise the innermost open screen decides. Tabs
      // or screens missing from the table end as "hide".
      const screen = route.state ? innermost(route).name : 'default'
      setBannerState?.(GET_START_BANNER_SCREENS[route.name]?.[screen] ?? 'hide')
    },
  }
}

/**
 * Follows the open index down, taking 0 where none is given, and stops at a route with nothing
 * open inside.
 */
function innermost(route: OpenRoute): OpenRoute {
  const open = route.state?.routes[route.state.index ?? 0]
  return open ? innermost(open) : route
}
