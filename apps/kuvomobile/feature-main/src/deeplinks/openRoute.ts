import { toTarget } from '@kuvo/util-navigation'
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native'
import { findRoute, type Route } from './route'

const PATIENCE_MS = 30_000
const LOOK_AGAIN_MS = 100

/** Opens a route wherever the current journey holds it. A journey that is still loading gets a moment to come up. */
export function openRoute(container: NavigationContainerRef<ParamListBase>, route: Route) {
  return new Promise<void>((resolve, reject) => {
    if (open()) return resolve()
    const look = () => {
      if (!open()) return
      finish()
      resolve()
    }
    const stop = container.addListener('state', look)
    // A journey's own navigator comes up without telling.
    const watch = setInterval(look, LOOK_AGAIN_MS)
    const timer = setTimeout(() => {
      finish()
      reject(new Error(`No open navigator holds ${route.names.join(' › ')}`))
    }, PATIENCE_MS)

    function finish() {
      stop()
      clearInterval(watch)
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
