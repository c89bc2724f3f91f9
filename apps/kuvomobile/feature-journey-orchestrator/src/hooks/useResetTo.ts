import { toTarget, useGoHome, useKuvoNavigation, wayTo } from '@kuvo/util-navigation'

/**
 * Leaves everything behind for the first of these screens that this person's journey has, wherever it keeps it. `inner`
 * is one inside of it. Without any of them it is the home.
 */
export function useResetTo() {
  const navigation = useKuvoNavigation()
  const goHome = useGoHome()
  return (screens: readonly string[], inner: string[] = [], params?: Record<string, unknown>) => {
    const state = navigation.getState()
    const way = screens.map((name) => wayTo(name, state)).find(Boolean)
    if (way) navigation.reset({ index: 0, routes: [toTarget([...way, ...inner], params)] })
    else goHome()
  }
}
