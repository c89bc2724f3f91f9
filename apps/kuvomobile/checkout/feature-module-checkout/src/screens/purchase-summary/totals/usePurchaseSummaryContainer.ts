import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { ampli } from '@kuvo/data-access-analytics'
import { SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useClientToggle } from '@kuvo/shared-hooks'
import { useCustomBottomSheet } from '@kuvo/ui-components'
import type { RefObject } from 'react'
import { TOTALS_SHEET } from '../../../components/TotalsSheet'
import type { CartTotals } from '../../../data/types'
import { hasNumericPrice, signed, useDiscountWords } from './discounts'

export interface PurchaseSummaryContainerInput {
  data: Partial<Pick<CartTotals, 'formattedShippingAmount' | 'discountDetails'>>
  bottomSheetModalRef: RefObject<BottomSheetModal | null>
  screenName: string
}

export function usePurchaseSummaryContainer({ data, bottomSheetModalRef, screenName }: PurchaseSummaryContainerInput) {
  const { discountDetails, formattedShippingAmount } = data
  const hasDiscounts = useClientToggle(SHOP_FEATURE_TOGGLES.ENABLE_DISCOUNTS_IN_CART)
  const words = useDiscountWords(discountDetails)
  const { open } = useCustomBottomSheet()
  return {
    shouldShowEstimateLabel: !hasNumericPrice(formattedShippingAmount ?? ''),
    shouldShowDiscount: hasDiscounts && Boolean(discountDetails),
    discountSummaryText: words?.summaryText,
    formattedDiscountAmountWithSign: signed(discountDetails),
    handleOpenBottomSheetModal() {
      if (bottomSheetModalRef.current) open(TOTALS_SHEET, bottomSheetModalRef)
      ampli.selectTotalDetails({ screenName })
    },
  }
}
