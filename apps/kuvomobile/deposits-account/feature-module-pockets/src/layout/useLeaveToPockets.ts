import { useLeaveForSavings } from '@kuvo/shared-feature-deposits-account'
import { FeatureModuleDepositsAccountRoutes } from '@kuvo/util-navigation'

const { POCKETS } = FeatureModuleDepositsAccountRoutes

export const useLeaveToPockets = () => useLeaveForSavings(POCKETS, POCKETS)
