import { useLeaveForSavings } from '@kuvo/shared-feature-deposits-account'
import { FeatureModuleDepositsAccountRoutes } from '@kuvo/util-navigation'

export const useLeaveCashOut = () => useLeaveForSavings(FeatureModuleDepositsAccountRoutes.CASH_OUT)
