import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureModuleDepositsAccountRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'

/** Out of the settings, to the savings page. */
export function useOpenAccount() {
  const navigation = useKuvoNavigation()
  return () =>
    navigation.navigate(FeatureJourneyAuthenticatedCfRoutes.DEPOSITS, {
      screen: FeatureModuleDepositsAccountRoutes.HOME,
    })
}
