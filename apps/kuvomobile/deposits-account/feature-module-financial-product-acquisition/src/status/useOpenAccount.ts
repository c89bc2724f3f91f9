import { authActions, noteHome } from '@kuvo/feature-module-auth'
import { UserRole, useAuth } from '@kuvo/shared-state'
import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureModuleDepositsAccountRoutes,
  useGoHome,
  useReturnToCaller,
} from '@kuvo/util-navigation'
import { useDispatch } from 'react-redux'

/** From the opening to the account: on the savings page, or on the home of whoever has nothing but savings. */
export function useOpenAccount() {
  const { isLoggedInAsFC, role } = useAuth()
  const dispatch = useDispatch()
  const goHome = useGoHome()
  const closeFor = useReturnToCaller(FeatureModuleDepositsAccountRoutes.FINANCIAL_PRODUCT_ACQUISITION)
  return () => {
    if (role !== UserRole.LEAD) {
      closeFor(FeatureJourneyAuthenticatedCfRoutes.DEPOSITS, FeatureModuleDepositsAccountRoutes.HOME)
    } else if (isLoggedInAsFC) goHome()
    else {
      void noteHome('savings')
      // All screens go with it, this one too: nothing can come after it.
      dispatch(authActions.setLoggedInAsFC(true))
    }
  }
}
