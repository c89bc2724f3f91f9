import type { BnplTransaction } from '@kuvo/feature-module-repayment'
import { useTranslation } from 'react-i18next'
import { GuaranteeInfoIcon } from './infoIcons'
import { Card, Divider, Row } from './parts'

interface PaymentDistributionProps {
  payments: NonNullable<BnplTransaction['payments']>
  /** In percent; nothing or 0 without a guarantee. */
  guaranteeFeeRate?: number | null
  nextPaymentDate?: string | null
}

/** What the payments so far went to. */
export function PaymentDistribution({ payments, guaranteeFeeRate, nextPaymentDate }: PaymentDistributionProps) {
  const { t } = useTranslation('feature-module-lending', {
    keyPrefix: 'transactions.details.bnpl.payment-distribution',
  })
  return (
    <Card title={t('title')}>
      <Row label={t('principal')} value={payments.principal} />
      <Row label={t('interests')} value={payments.interest} />
      {guaranteeFeeRate ? (
        <Row
          label={t('guarantee')}
          value={payments.guarantee}
          Info={<GuaranteeInfoIcon guaranteeFeeRate={guaranteeFeeRate} />}
        />
      ) : null}
      {nextPaymentDate ? (
        <>
          <Divider />
          <Row label={t('next-payment-date')} value={nextPaymentDate} />
        </>
      ) : null}
    </Card>
  )
}
