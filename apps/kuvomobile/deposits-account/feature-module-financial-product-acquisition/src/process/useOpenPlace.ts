import { FeatureModuleDepositsAccountRoutes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import type { Place } from './steps'

interface OpenRoute {
  name?: string
  state?: { routes: OpenRoute[] }
  params?: { screen?: string; params?: OpenRoute['params'] }
}

/** A navigator that still shows what it was opened with tells nobody of it. */
const topOf = ({ state, params }: OpenRoute): OpenRoute =>
  state?.routes.at(-1) ?? { name: params?.screen, params: params?.params }

/** Shows a place of the opening instead of those before it: what was sent is taken back by the server alone. */
export function useOpenPlace() {
  const navigation = useKuvoNavigation()
  const { key } = useKuvoRoute()
  return ({ screen, step }: Place, isBack = false) => {
    const opening: OpenRoute = navigation.getState().routes.find((route) => route.key === key) ?? {}
    const shown = topOf(opening)
    // Whoever is there already keeps what they have typed.
    if (shown.name === screen && (!step || topOf(shown).name === step)) return
    const state = {
      routes: [{ name: screen, params: { isBack }, state: step ? { routes: [{ name: step }] } : undefined }],
    }
    navigation.navigate(FeatureModuleDepositsAccountRoutes.FINANCIAL_PRODUCT_ACQUISITION, { state })
  }
}
