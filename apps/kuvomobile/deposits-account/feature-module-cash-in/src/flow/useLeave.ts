import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureModuleDepositsAccountRoutes as Routes,
  useReturnToCaller,
} from '@kuvo/util-navigation'

/** Ends the flow, so that the next one begins anew, and shows the account. */
export function useLeave() {
  const close = useReturnToCaller(Routes.CASH_IN)
  return () => close(FeatureJourneyAuthenticatedCfRoutes.DEPOSITS, Routes.HOME)
}
