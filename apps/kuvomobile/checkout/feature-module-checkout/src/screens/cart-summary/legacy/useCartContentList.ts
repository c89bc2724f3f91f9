import { SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useClientToggle } from '@kuvo/shared-hooks'
import { useTranslation } from 'react-i18next'
import type { CartTotals, ShippingOption } from '../../../data/types'
import { useCartPlaces } from '../list/useCartPlaces'

interface Delivery {
  hasAddressSelected: boolean
  shippingDetails?: Pick<CartTotals, 'shippingAmount'> | null
}

/** What all cards of the earlier cart have in common. */
export function useCartContentList({ hasAddressSelected, shippingDetails }: Delivery) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.cart-content-list' })
  const { openProduct, openSeller } = useCartPlaces()
  const isFreeShippingToggleEnabled = useClientToggle(SHOP_FEATURE_TOGGLES.IS_FREE_SHIPPING_ENABLED)
  return {
    redirectToProductDetail: openProduct,
    redirectToSearchResultsFilterBySeller: openSeller,
    isFreeShippingToggleEnabled,
    showCardFooter: hasAddressSelected && typeof shippingDetails?.shippingAmount === 'number',
    shippingText: t('shipping-from'),
    getLowestShippingOptionPrice,
  }
}

/** Nothing where nothing is sent. */
export function getLowestShippingOptionPrice(options: readonly Pick<ShippingOption, 'costs'>[]) {
  const prices = options.map(({ costs }) => costs.price ?? 0)
  return prices.length > 0 ? Math.min(...prices) : undefined
}
