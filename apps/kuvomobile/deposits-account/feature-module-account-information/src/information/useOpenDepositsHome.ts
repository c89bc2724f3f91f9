import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureModuleDepositsAccountRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'

/** To the savings page, at its account. */
export function useOpenDepositsHome() {
  const navigation = useKuvoNavigation()
  return () =>
    navigation.navigate(FeatureJourneyAuthenticatedCfRoutes.DEPOSITS, {
      screen: FeatureModuleDepositsAccountRoutes.HOME,
    })
}
