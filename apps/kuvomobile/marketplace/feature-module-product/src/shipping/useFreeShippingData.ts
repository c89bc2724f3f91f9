import { SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useClientToggle, useFetchInitialCartInfo } from '@kuvo/shared-hooks'
import type { SearchFilter } from '@kuvo/shared-state'
import { calculateCartSellerTotal, findCartSellerBySlug } from '@kuvo/utils'
import { hasOnlyOneSellerFilter } from './hasOnlyOneSellerFilter'
import type { ShippingConditions } from './useFreeShipping'

interface Result {
  productSellerSlug: string
  evaluatedShippingConditions?: ShippingConditions | null
  searchFiltersToQuery: SearchFilter[]
}

/** How far the cart is from free shipping with this seller, and whether a list of results shows it. */
export function useFreeShippingData({ productSellerSlug, evaluatedShippingConditions, searchFiltersToQuery }: Result) {
  const isNewVersion = useClientToggle(SHOP_FEATURE_TOGGLES.ENABLE_FREE_SHIPPING_NEW_VERSION_RELEASE)
  const { data } = useFetchInitialCartInfo()
  const cartSeller = findCartSellerBySlug(data?.cart?.itemsBySeller, productSellerSlug)
  const cartSellerAmount = calculateCartSellerTotal(cartSeller?.items)

  const info = cartSeller?.freeShippingInfo
  const { isClientEligible, isProductEligible, conditions } = evaluatedShippingConditions ?? {}
  const freeShippingView = {
    remainingAmount: info?.remainingAmount ?? 0,
    formattedRemainingAmount: info?.formattedRemainingAmount ?? '',
    formattedAmount: cartSeller ? info?.formattedBaselineMinimumAmount : conditions?.formattedMinimumOrderAmount,
    baselineMinimumAmount: (cartSeller ? info?.baselineMinimumAmount : conditions?.minimumOrderAmount) ?? 0,
  }
  const shouldShowFreeShippingCard =
    isNewVersion &&
    isClientEligible === true &&
    isProductEligible === true &&
    hasOnlyOneSellerFilter(searchFiltersToQuery)
  const { baselineMinimumAmount } = freeShippingView
  return {
    cartSeller,
    cartSellerAmount,
    freeShippingView,
    shouldShowFreeShippingCard,
    /** The minimum is reached. */
    freeShippingStatus: shouldShowFreeShippingCard && cartSellerAmount >= baselineMinimumAmount,
  }
}
