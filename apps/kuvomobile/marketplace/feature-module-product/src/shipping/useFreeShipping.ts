import { SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useClientToggle } from '@kuvo/shared-hooks'

export interface ShippingConditions {
  freeShipping?: boolean | null
  isClientEligible?: boolean | null
  isProductEligible?: boolean | null
  conditions?: { minimumOrderAmount?: number | null; formattedMinimumOrderAmount?: string | null } | null
}

type Offer = {
  evaluatedShippingConditions?: ShippingConditions | null
  /** In pesos. */
  skuAmount?: number | null
}

/** Whether a seller ships for free at all, and this product by itself. */
export function useFreeShipping({ evaluatedShippingConditions, skuAmount }: Offer) {
  const isFreeShippingEnabled = useClientToggle(SHOP_FEATURE_TOGGLES.IS_FREE_SHIPPING_ENABLED)
  const minimum = evaluatedShippingConditions?.conditions?.minimumOrderAmount
  const sellerHasFreeShipping = evaluatedShippingConditions?.freeShipping === true || Number(minimum) > 0
  const productHasFreeShipping =
    sellerHasFreeShipping && minimum !== undefined && typeof skuAmount === 'number' && Number(minimum) <= skuAmount
  return { isFreeShippingEnabled, productHasFreeShipping, sellerHasFreeShipping }
}
