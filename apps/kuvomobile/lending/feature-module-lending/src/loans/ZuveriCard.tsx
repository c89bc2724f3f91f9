import type { Loan, PaymentStatus } from '@kuvo/shared-state'
import { useTranslation } from 'react-i18next'
import { LoanCard } from './LoanCard'

interface ZuveriCardProps extends Loan {
  paymentStatus?: PaymentStatus | null
  /** Then other credits stand beside it, and it says which one it is. */
  isMultiProductCandidate: boolean
}

export function ZuveriCard({ paymentStatus, isMultiProductCandidate, ...loan }: ZuveriCardProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'loan-card' })
  return (
    <LoanCard loan={loan} label={t(isMultiProductCandidate ? 'left-zuveri' : 'left')} paymentStatus={paymentStatus} />
  )
}
