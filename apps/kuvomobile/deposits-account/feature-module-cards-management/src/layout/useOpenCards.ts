import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { FeatureModuleDepositsAccountRoutes } from '@kuvo/util-navigation'

/** Leaves what somebody is doing for the savings page, at its cards. */
export const useOpenCards = () => useOpenSavings(FeatureModuleDepositsAccountRoutes.CARDS)
