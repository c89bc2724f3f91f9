import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureModuleDepositsAccountRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'

/** Leaves what somebody is doing for the savings page, at its cards. */
export function useOpenCards() {
  const navigation = useKuvoNavigation()
  return () =>
    navigation.navigate(FeatureJourneyAuthenticatedCfRoutes.DEPOSITS, {
      screen: FeatureModuleDepositsAccountRoutes.CARDS,
    })
}
