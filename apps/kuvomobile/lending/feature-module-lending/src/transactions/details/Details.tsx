import type { BnplTransaction } from '@kuvo/feature-module-repayment'
import { DirectedPaymentButton, PurchasePINs } from '@kuvo/feature-module-repayment'
import { BnplTransactionStatus, DirectedPaymentEligibility } from '@kuvo/shared-bff-util-documents'
import { lendingSlice, useAppDispatch } from '@kuvo/shared-feature-lending'
import { EntryPoint } from '@kuvo/shared-state'
import type { ComponentType } from 'react'
import { useTranslation } from 'react-i18next'
import { TransactionItemTag } from '../TransactionItemTag'
import { PaymentDistribution } from './PaymentDistribution'
import { ProgressBar } from './ProgressBar'
import { Card, Divider, Head, Row } from './parts'

interface DetailsProps {
  transaction: BnplTransaction
}

export function Details({ transaction }: DetailsProps) {
  const Variant = variants[transaction.status] ?? CurrentDefault
  return <Variant transaction={transaction} />
}

function HeaderBlock({ transaction: { ally, shortId }, status }: DetailsProps & { status: string }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'transactions.details.bnpl' })
  return <Head ally={ally} subtitle={t('id', { shortId })} Tag={<TransactionItemTag status={status} />} />
}

function Progress({ transaction, showInfoIcon }: DetailsProps & { showInfoIcon?: boolean }) {
  const { payments, progress, unpaidPrincipal } = transaction
  return (
    <ProgressBar
      principalPaid={payments?.principal}
      progress={progress}
      unpaidPrincipal={unpaidPrincipal}
      showInfoIcon={showInfoIcon}
    />
  )
}

function Summary({ transaction: { amount, paymentMethod, term, transactionDate } }: DetailsProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'transactions.details.bnpl.summary' })
  return (
    <Card title={t('title')}>
      <Row isLarge label={t('approved-amount')} value={amount} />
      <Divider />
      <Row label={t('payment-method')} value={paymentMethod} />
      <Row label={t('term')} value={term} />
      <Row label={t('date')} value={transactionDate?.date} />
      <Row label={t('hour')} value={transactionDate?.hour} />
    </Card>
  )
}

/** A PIN that was made for this purchase leads back to it. */
function OpenPINs({ transaction: { id } }: DetailsProps) {
  const dispatch = useAppDispatch()
  const noteEntryPoint = () => dispatch(lendingSlice.actions.updateRepaymentEntryPoint(EntryPoint.TRANSACTION_DETAILS))
  return <PurchasePINs loanId={id} onOpen={noteEntryPoint} />
}

function Paid({ transaction }: DetailsProps) {
  const { payments, guaranteeFeeRate } = transaction
  return (
    <>
      <HeaderBlock transaction={transaction} status={BnplTransactionStatus.Paid} />
      <Progress transaction={transaction} showInfoIcon={false} />
      <OpenPINs transaction={transaction} />
      <Summary transaction={transaction} />
      {payments && <PaymentDistribution payments={payments} guaranteeFeeRate={guaranteeFeeRate} />}
    </>
  )
}

function Canceled({ transaction }: DetailsProps) {
  return (
    <>
      <HeaderBlock transaction={transaction} status={transaction.status} />
      <Summary transaction={transaction} />
    </>
  )
}

/** Whatever is still owed, with the way to pay it. */
function Open({
  transaction,
  status,
  nextPaymentDate,
}: DetailsProps & { status: string; nextPaymentDate?: string | null }) {
  const { payments, guaranteeFeeRate, directedPaymentEligibility } = transaction
  return (
    <>
      <HeaderBlock transaction={transaction} status={status} />
      <Progress transaction={transaction} />
      <OpenPINs transaction={transaction} />
      <DirectedPaymentButton
        bnplTransaction={transaction}
        eligibility={directedPaymentEligibility ?? DirectedPaymentEligibility.NotEligible}
      />
      <Summary transaction={transaction} />
      {payments && (
        <PaymentDistribution
          payments={payments}
          guaranteeFeeRate={guaranteeFeeRate}
          nextPaymentDate={nextPaymentDate}
        />
      )}
    </>
  )
}

const OverdueDefault = ({ transaction }: DetailsProps) => (
  <Open transaction={transaction} status={BnplTransactionStatus.Overdue} />
)

const CurrentDefault = ({ transaction }: DetailsProps) => (
  <Open transaction={transaction} status={transaction.status} nextPaymentDate={transaction.nextPaymentDate} />
)

export const BnplTransactionDetailUsesCases = {
  Canceled,
  Current: CurrentDefault,
  Overdue: OverdueDefault,
  Paid,
}

const variants: Partial<Record<string, ComponentType<DetailsProps>>> = {
  [BnplTransactionStatus.Paid]: BnplTransactionDetailUsesCases.Paid,
  [BnplTransactionStatus.CancelledByAlly]: BnplTransactionDetailUsesCases.Canceled,
  [BnplTransactionStatus.CancelledByFraud]: BnplTransactionDetailUsesCases.Canceled,
  [BnplTransactionStatus.Overdue]: BnplTransactionDetailUsesCases.Overdue,
}
