import { FeatureJourneyAuthenticatedCfRoutes } from './routes/journeys'
import { type KuvoNavigation, useKuvoNavigation } from './useKuvoNavigation'
import { toTarget, wayTo } from './wayTo'

const { HOME } = FeatureJourneyAuthenticatedCfRoutes

function outermost(navigation: KuvoNavigation): KuvoNavigation {
  const parent = navigation.getParent<KuvoNavigation>()
  return parent ? outermost(parent) : navigation
}

function goHome(root: KuvoNavigation) {
  const state = root.getState()
  // The first route holds the home, also while nobody has opened it yet.
  const way = wayTo(HOME, state) ?? state.routeNames.slice(0, 1)
  root.reset({ index: 0, routes: [toTarget(way)] })
}

/** Leaves everything behind for the home of whoever is logged in, however deep their journey keeps it. */
export function useGoHome() {
  const navigation = useKuvoNavigation()
  return () => goHome(outermost(navigation))
}

/**
 * For a module that others open to have something checked: closes it and shows the screen that the caller named.
 * A caller who named none, or one that isn't open, gets the home: nobody is left without a way on. Where a link opened
 * the module, the link is the caller, and gets no further than a link may.
 */
export function useReturnToCaller(module: string) {
  const navigation = useKuvoNavigation()
  return (stack?: string, screen?: string) => {
    const root = outermost(navigation)
    const way = stack && stack !== HOME && wayTo(stack, root.getState())
    if (!way) return goHome(root)
    const link = linkTo(module, navigation)
    close(module, navigation)
    root.dispatch({ type: 'NAVIGATE', payload: toTarget(screen ? [...way, screen] : way, undefined, link) })
  }
}

function linkTo(module: string, navigation: KuvoNavigation): string | undefined {
  const opened = navigation.getState().routes.findLast(({ name }) => name === module)
  const parent = navigation.getParent<KuvoNavigation>()
  return opened ? opened.path : parent && linkTo(module, parent)
}

function close(module: string, navigation: KuvoNavigation) {
  const { routes, index } = navigation.getState()
  if (routes[index]?.name === module) {
    if (index > 0) navigation.goBack()
    return
  }
  const parent = navigation.getParent<KuvoNavigation>()
  if (parent) close(module, parent)
}
