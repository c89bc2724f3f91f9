import { ampli } from '@kuvo/data-access-analytics'
import { OriginationsRoutes, useKuvoNavigation } from '@kuvo/util-navigation'

/** From an expired pre-approval to a new credit application. */
export function useApplyAgain() {
  const navigation = useKuvoNavigation()
  return () => {
    ampli.selectGetPreapproval()
    navigation.navigate(OriginationsRoutes.FEATURE_JOURNEY_ORIGINATIONS, {
      screen: OriginationsRoutes.FEATURE_MODULE_ORIGINATIONS_PRIVACY_POLICY_CO,
    })
  }
}
