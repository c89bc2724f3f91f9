import { SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useClientToggle } from '@kuvo/shared-hooks'
import { useTranslation } from 'react-i18next'

/** What the bar under the cart and the sheet above it have in common. */
export function useCartSummaryCommon({
  countItems = 0,
  discountAmount = 0,
}: {
  countItems?: number
  discountAmount?: number
}) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.cart-common' })
  const hasDiscounts = useClientToggle(SHOP_FEATURE_TOGGLES.ENABLE_DISCOUNTS_IN_CART)
  const key = countItems > 1 ? 'continue-plural' : countItems === 1 ? 'continue' : 'continue-fallback'
  return {
    shouldShowDiscountInfo: hasDiscounts && discountAmount > 0,
    ctaLabel: t(key, { count: countItems }),
    totalLabel: t('total'),
  }
}
