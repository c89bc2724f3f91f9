import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureModuleDepositsAccountRoutes,
  useReturnToCaller,
} from '@kuvo/util-navigation'

/** To the savings page. The flow ends with it, or the next transfer would open on this one's steps. */
export function useLeaveCashOut() {
  const returnTo = useReturnToCaller(FeatureModuleDepositsAccountRoutes.CASH_OUT)
  return () => returnTo(FeatureJourneyAuthenticatedCfRoutes.DEPOSITS, FeatureModuleDepositsAccountRoutes.HOME)
}
