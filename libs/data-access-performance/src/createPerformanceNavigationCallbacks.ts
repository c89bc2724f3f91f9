import { AppPerformance } from './AppPerformance'

/** For a navigation container that traces all its screens: gives its `onReady` and `onStateChange`. */
export function createPerformanceNavigationCallbacks(getRouteName: () => string | undefined) {
  let current: string | undefined
  let trace: ReturnType<typeof AppPerformance.startScreenTrace> | undefined

  const follow = () => {
    const routeName = getRouteName()
    if (routeName === current) return
    trace?.then((running) => running.stop())
    current = routeName
    trace = routeName ? AppPerformance.startScreenTrace(routeName) : undefined
  }
  return { onReady: follow, onStateChange: follow }
}
