import { formatCurrency } from '@kuvo/currency-util-format'
import { isKeptByPaying, useAppSelector } from '@kuvo/shared-feature-lending'
import type { FinancialStatus } from '@kuvo/shared-state'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import type { ComponentType } from 'react'
import { Trans, useTranslation } from 'react-i18next'
import {
  Box,
  Column,
  Description,
  DescriptionBold,
  Label,
  PaymentValue,
  RepayButton,
  RepayIcon,
  type RepayIconKind,
  type RepayVariantProps,
  Row,
  ValueRow,
} from './RepayBox'
import { RepayInfoIcon } from './RepayInfoIcon'

interface Variant {
  /** Of its texts, below "repay". */
  name: string
  icon: RepayIconKind
  /** Without one, the text "value" stands in the amount's place. */
  amount?: 'minPayment' | 'delinquencyBalance'
  /** Explains what the next payment is made of. */
  hasInfo?: boolean
  hasLabel?: boolean
  /** Goes into the description, and its marked words are bold; a card without a label has it beside the button. */
  date?: { name: string; of: (status: FinancialStatus) => string | null | undefined }
}

const variant = ({ name, icon, amount, hasInfo, hasLabel, date }: Variant): ComponentType<RepayVariantProps> =>
  function RepayVariant({ border, handlePress }) {
    const { t } = useTranslation('feature-module-lending', { keyPrefix: `repay.${name}` })
    const status = useAppSelector(({ lending }) => lending.financialStatus)
    // Only some cards speak of the line, and have other words for one that paying doesn't give back.
    const context = useAppSelector(({ lending }) => (isKeptByPaying(lending) ? undefined : 'other'))
    const values = date && { [date.name]: getFormattedDate(date.of(status), DateFormats.DAY_WITH_FAR_YEAR) }
    const description = (
      <Description>
        {values ? (
          <Trans t={t} i18nKey="description" values={values} components={[<DescriptionBold key="date" />]} />
        ) : (
          t('description', { context })
        )}
      </Description>
    )
    return (
      <Box border={border} handlePress={handlePress}>
        <Column>
          <RepayIcon kind={icon} />
        </Column>
        <Column flex={1}>
          <Row>
            <Column flex={1}>
              <ValueRow>
                <PaymentValue>{amount ? formatCurrency(status[amount]) : t('value')}</PaymentValue>
                {hasInfo && <RepayInfoIcon />}
              </ValueRow>
              {hasLabel ? <Label>{t('label')}</Label> : description}
            </Column>
            <RepayButton onPress={handlePress}>{t('button')}</RepayButton>
          </Row>
          {hasLabel && description}
        </Column>
      </Box>
    )
  }

function Completed({ border, handlePress }: RepayVariantProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repay.completed' })
  return (
    <Box border={border} handlePress={handlePress} clickable={false}>
      <RepayIcon kind="usual" />
      <Column start={false} flex={1}>
        <Label>{t('label')}</Label>
      </Column>
    </Box>
  )
}

const payDay = { name: 'formattedPayDay', of: (status: FinancialStatus) => status.payDay }
const debitDay = { name: 'formattedPayDay', of: (status: FinancialStatus) => status.automaticPayment.debitDay }
const nextCalculationDate = {
  name: 'formattedNextCalculationDate',
  of: (status: FinancialStatus) => status.nextCalculationDate,
}
const overdue = { icon: 'warning', amount: 'delinquencyBalance', hasInfo: true, hasLabel: true } as const

export const RepayUsesCases = {
  Completed,
  UpToDate: variant({ name: 'up-to-date', icon: 'usual', date: nextCalculationDate }),
  Pending: variant({ name: 'pending', icon: 'usual', amount: 'minPayment', date: payDay }),
  PendingAutomaticPaymentScheduled: variant({
    name: 'pending.automatic-payment',
    icon: 'usual',
    amount: 'minPayment',
    hasLabel: true,
    date: debitDay,
  }),
  DueDate: variant({ name: 'due-date', icon: 'usual', amount: 'minPayment', date: payDay }),
  DueDateAutomaticPaymentProcessing: variant({
    name: 'due-date.automatic-payment.processing',
    icon: 'usual',
    amount: 'minPayment',
    hasLabel: true,
  }),
  DueDateAutomaticPaymentFailed: variant({
    name: 'due-date.automatic-payment.failed',
    icon: 'failed',
    amount: 'minPayment',
    hasLabel: true,
  }),
  SoftOverdue: variant({ name: 'soft-overdue', ...overdue }),
  SoftOverdueAutomaticPaymentFailed: variant({
    name: 'soft-overdue.automatic-payment.failed',
    icon: 'warning',
    amount: 'minPayment',
    hasLabel: true,
  }),
  Overdue: variant({ name: 'overdue', ...overdue }),
  OverdueAutomaticPaymentFailed: variant({ name: 'overdue.automatic-payment.failed', ...overdue }),
  OverdueCloseDueDate: variant({ name: 'overdue-close-due-date', ...overdue }),
  OverdueCloseDueDateAutomaticPaymentFailed: variant({
    name: 'overdue-close-due-date.automatic-payment.failed',
    ...overdue,
  }),
  OverdueThreshold: variant({ name: 'overdue-threshold', ...overdue, icon: 'danger' }),
}
