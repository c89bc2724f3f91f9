import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import type { RefObject } from 'react'
import { useTranslation } from 'react-i18next'
import type { costOf, selectionOf } from '../../cart/selection'
import { AmountRow, TotalsDivider, TotalsSheet } from '../../components/TotalsSheet'
import { useCartSummaryCommon } from '../../components/useCartSummaryCommon'
import { DiscountDetailsContainer } from '../purchase-summary/totals/DiscountDetailsContainer'

interface CartSummarySheetProps {
  ref: RefObject<BottomSheetModal | null>
  selection: Pick<
    ReturnType<typeof selectionOf>,
    | 'selectedCount'
    | 'selectedDiscountAmount'
    | 'formattedSelectedSubtotalWithoutDiscount'
    | 'formattedSelectedDiscountAmount'
  >
  cost: ReturnType<typeof costOf>
}

/** How the cart's total comes about. What sending costs depends on the delivery, which is chosen next. */
export function CartSummarySheet({ ref, selection, cost }: CartSummarySheetProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.cart-common' })
  const { selectedCount: countItems, selectedDiscountAmount: discountAmount } = selection
  const { totalLabel } = useCartSummaryCommon({ countItems, discountAmount })
  return (
    <TotalsSheet ref={ref} title={t('sheet-title')}>
      <AmountRow label={t('products')} amount={selection.formattedSelectedSubtotalWithoutDiscount} />
      {discountAmount > 0 && (
        <AmountRow label={t('discount')} amount={`- ${selection.formattedSelectedDiscountAmount}`} color="success" />
      )}
      <DiscountDetailsContainer discountDetails={cost.discountDetails} />
      <AmountRow label={t('shipping')} amount={t('shipping-later')} />
      <TotalsDivider />
      <AmountRow label={totalLabel} amount={cost.formattedTotal} isStrong />
    </TotalsSheet>
  )
}
