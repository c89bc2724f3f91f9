import { NavigationContainerRefContext } from '@react-navigation/native'
import { StatusBar } from 'expo-status-bar'
import { use, useSyncExternalStore } from 'react'
import { STATUS_BAR_ANDROID_COLOR } from '../state/statusBarColors'

/**
 * The icons of the status bar, as the route on top wants them; the `<StatusBar>` of a screen goes before. Pages draw
 * under the bar, so its background is theirs.
 */
export function RouteStatusBar() {
  const container = use(NavigationContainerRefContext)
  const style = useSyncExternalStore(
    (redraw) => container?.addListener('state', redraw) ?? (() => {}),
    () => iconsOver(container?.isReady() ? container.getRootState() : undefined),
  )
  return <StatusBar style={style} />
}

const settings = STATUS_BAR_ANDROID_COLOR(true)

/** What this needs of a navigator's state. */
export interface OpenRoutes {
  index?: number
  routes: readonly { name: string; state?: OpenRoutes }[]
}

/** The innermost open route with a setting decides. */
export function iconsOver(state: OpenRoutes | undefined): 'light' | 'dark' {
  let icons: 'light' | 'dark' = 'dark'
  for (let level = state; level; ) {
    const route = level.routes[level.index ?? level.routes.length - 1]
    const setting = route && settings[route.name]
    if (setting) icons = setting.color === 'light-content' ? 'light' : 'dark'
    level = route?.state
  }
  return icons
}
