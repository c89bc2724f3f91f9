import { formatCurrency } from '@kuvo/currency-util-format'
import { useTranslation } from 'react-i18next'
import type { Payment } from '../data/payments'
import { PaymentCard, type PaymentRow, PaymentRows } from './CardParts'

type Distribution = NonNullable<Payment['paymentAmountDistribution']>

const formatCurrencyWithDecimalsForNonZeroesValues = (amount?: number) => formatCurrency(amount ?? 0, amount ? 2 : 0)

/** What a payment paid: of the purchase itself, and of what comes on top. */
export function PaymentDetailsDistributionCard(distribution: Distribution) {
  const { principal, interests, guarantee, lateFees, moratoryInterest } = distribution
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'payments.details' })
  const row = (label: string, amount?: number): PaymentRow => [
    t(label),
    formatCurrencyWithDecimalsForNonZeroesValues(amount),
  ]
  return (
    <PaymentCard title={t('payment-details')}>
      <PaymentRows
        rows={[
          row('principal-label', principal),
          row('interests-label', interests),
          row('guarantee-label', guarantee),
          ...(lateFees ? [row('late-fees-label', lateFees)] : []),
          ...(moratoryInterest ? [row('moratory-interests-label', moratoryInterest)] : []),
        ]}
      />
    </PaymentCard>
  )
}
