import { useLeaveForSavings } from '@kuvo/shared-feature-deposits-account'
import { FeatureModuleDepositsAccountRoutes } from '@kuvo/util-navigation'

export const useLeave = () => useLeaveForSavings(FeatureModuleDepositsAccountRoutes.CASH_IN)
