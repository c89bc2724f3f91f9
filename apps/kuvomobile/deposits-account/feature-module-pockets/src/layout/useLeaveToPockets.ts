import {
  FeatureModuleDepositsAccountRoutes,
  FeatureJourneyAuthenticatedCfRoutes as Routes,
  useReturnToCaller,
} from '@kuvo/util-navigation'

/** To the savings page's tab. The stack ends, or the next visit would find its old screens. */
export function useLeaveToPockets() {
  const returnToCaller = useReturnToCaller(FeatureModuleDepositsAccountRoutes.POCKETS)
  return () => returnToCaller(Routes.DEPOSITS, FeatureModuleDepositsAccountRoutes.POCKETS)
}
