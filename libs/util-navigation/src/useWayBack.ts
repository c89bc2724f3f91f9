import { useKuvoNavigation } from './useKuvoNavigation'
import { useKuvoRoute } from './useKuvoRoute'

/** Back to the last screen; null where a tab begins, which is left by the tabs. */
export function useWayBack() {
  const navigation = useKuvoNavigation()
  const { name } = useKuvoRoute()
  const isFirst = navigation.getState().routeNames[0] === name
  const isInTab = navigation.getParent()?.getState().type === 'tab'
  return isFirst && isInTab ? null : navigation.goBack
}
