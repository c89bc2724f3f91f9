import { OriginationsRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { CommonActions } from '@react-navigation/native'

const { FEATURE_JOURNEY_ORIGINATIONS } = OriginationsRoutes

/** Shows a screen of the journey in place of those before it: the server takes nothing back that was sent. */
export function useOpenScreen() {
  const navigation = useKuvoNavigation()
  return (name: string, params: object = {}) => {
    const stack = navigation.getState().routes.find((route) => route.name === FEATURE_JOURNEY_ORIGINATIONS)?.state
    // Whoever is there already keeps what they have typed.
    if (stack?.routes.length === 1 && stack.routes[0]?.name === name) return
    if (stack?.key) {
      navigation.dispatch({ ...CommonActions.reset({ index: 0, routes: [{ name, params }] }), target: stack.key })
    } else navigation.navigate(FEATURE_JOURNEY_ORIGINATIONS, { screen: name, params })
  }
}
