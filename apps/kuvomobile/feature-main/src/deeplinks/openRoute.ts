import { toTarget } from '@kuvo/util-navigation'
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native'
import { findRoute, type Route } from './route'

const PATIENCE_MS = 5000

/** Opens a route wherever the current journey holds it. A journey that is still loading gets a moment to come up. */
export function openRoute(container: NavigationContainerRef<ParamListBase>, route: Route) {
  return new Promise<void>((resolve, reject) => {
    if (open()) return resolve()
    const stop = container.addListener('state', () => {
      if (!open()) return
      finish()
      resolve()
    })
    const timer = setTimeout(() => {
      finish()
      reject(new Error(`No open navigator holds ${route.names.join(' › ')}`))
    }, PATIENCE_MS)

    function finish() {
      stop()
      clearTimeout(timer)
    }
  })

  function open() {
    const state = container.isReady() && container.getRootState()
    const found = state && findRoute(route, state)
    if (!found) return false
    const { name, params } = toTarget(found.names, found.params)
    container.navigate(name, params)
    return true
  }
}
