import { SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useClientToggle } from '@kuvo/shared-hooks'

/** The main switch of the zero-percent promotion. */
export const useZeroPercentProspects = () => ({
  isZeroPercentProspectsEnabled: useClientToggle(SHOP_FEATURE_TOGGLES.ENABLE_PROSPECTS_GUESTS_ZERO_PERCENT_OPERATION),
})

/** Whether clients take part in it; the texts of all incentives hang on this one too. */
export const useZeroPercentClients = () => ({
  isZeroPercentClientsEnabled: useClientToggle(SHOP_FEATURE_TOGGLES.ENABLE_USER_LOGGED_3X0_6X0_ZUVERI_OPERATION),
})
