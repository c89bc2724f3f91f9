import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { FeatureModuleDepositsAccountRoutes } from '@kuvo/util-navigation'

const { POCKETS } = FeatureModuleDepositsAccountRoutes

export const useLeaveToPockets = () => useOpenSavings(POCKETS)
