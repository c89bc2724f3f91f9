import { Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { BottomBar } from '../../components/BottomBar'
import type { CartTotals } from '../../data/types'
import { PurchaseCtaContinue } from './PurchaseCtaContinue'
import type { usePurchaseSummary } from './usePurchaseSummary'

interface PurchaseBottomBarNewProps {
  totals: CartTotals
  summary: ReturnType<typeof usePurchaseSummary>
  onPressTotal: () => void
}

export function PurchaseBottomBarNew({ totals, summary, onPressTotal }: PurchaseBottomBarNewProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.purchases-summary.optimal' })
  const { failure, isUpdating } = summary
  const hasShipping = typeof totals.shippingAmount === 'number'
  return (
    <BottomBar
      totalLabel={t(hasShipping ? 'total-with-shipping' : 'total')}
      total={totals.totalAmount}
      isUpdating={isUpdating}
      onPressTotal={onPressTotal}
    >
      {failure && (
        <Text.Body role="alert" color="danger">
          {t(`failures.${failure}`)}
        </Text.Body>
      )}
      <PurchaseCtaContinue summary={summary} />
    </BottomBar>
  )
}
