import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import type { RefObject } from 'react'
import { useTranslation } from 'react-i18next'
import { AmountRow, TotalsDivider, TotalsSheet } from '../../../components/TotalsSheet'
import type { CartTotals } from '../../../data/types'
import { DiscountDetailsContainer } from './DiscountDetailsContainer'
import { ShippingRow } from './PurchaseSummaryContainer'

interface PurchaseSummaryBottomSheetProps {
  ref: RefObject<BottomSheetModal | null>
  data: CartTotals
}

export function PurchaseSummaryBottomSheet({ ref, data }: PurchaseSummaryBottomSheetProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.purchase-totals' })
  return (
    <TotalsSheet ref={ref} title={t('sheet-title')}>
      <AmountRow label={t('products')} amount={data.formattedSubtotalAmount} />
      {data.discountAmount > 0 && (
        <AmountRow label={t('discount')} amount={`- ${data.formattedDiscountAmount}`} color="success" />
      )}
      <DiscountDetailsContainer discountDetails={data.discountDetails} />
      <TotalsDivider />
      <ShippingRow data={data} />
      <TotalsDivider />
      <AmountRow label={t('total')} amount={data.formattedTotalAmount} isStrong />
    </TotalsSheet>
  )
}
