import { formatCurrency } from '@kuvo/currency-util-format'
import { DateFormats, getFormattedDate, getFormattedHour } from '@kuvo/util-dates'
import { useTranslation } from 'react-i18next'
import type { Payment } from '../data/payments'
import { PaymentCard, PaymentRows } from './CardParts'

export function PaymentDetailsCard({
  amount,
  paymentDate,
  paymentMethod,
}: Pick<Payment, 'amount' | 'paymentDate' | 'paymentMethod'>) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'payments.details' })
  return (
    <PaymentCard title={t('payment-resume')}>
      <PaymentRows
        rows={[
          [t('amount'), formatCurrency(amount, 2), true],
          [t('payment-method'), paymentMethod],
          [t('date'), getFormattedDate(paymentDate, DateFormats.LARGE_DATE_WITH_YEAR)],
          [t('hour'), getFormattedHour(paymentDate)],
        ]}
      />
    </PaymentCard>
  )
}
