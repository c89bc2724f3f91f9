import { formatCurrency } from '@kuvo/currency-util-format'
import { failureOf } from '@kuvo/data-access-graphql'
import { type CashAdvanceLoanProposal, StepLayout, useLoanRows } from '@kuvo/shared-feature-cash-advance'
import { ConfirmationFoot, useStepBack } from '@kuvo/shared-feature-orchestrator-flow'
import { Amount, SummaryCard } from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { borderRadius, colors, spacing } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import type { BankOption } from '../bank/accountData'
import type { BankFormValues } from '../bank/bankForm'

interface DetailProps {
  amount: number
  selectedProposal: CashAdvanceLoanProposal
  bankAccount: BankFormValues
  banks: readonly BankOption[]
  onChangeInstallments: () => void
  onChangeBankAccount: () => void
  onConfirm: () => void
  isLoading: boolean
  /** The server didn't take it, and offers again. */
  isAskedAgain: boolean
  error?: unknown
}

/** The whole loan and where it goes, before somebody owes it. */
export function LoanBankDetail({
  amount,
  selectedProposal,
  bankAccount,
  banks,
  onChangeInstallments,
  onChangeBankAccount,
  onConfirm,
  isLoading,
  isAskedAgain,
  error,
}: DetailProps) {
  const { t } = useTranslation('feature-module-cash-advance-loan-proposals', {
    keyPrefix: 'cash-advance-loan-proposals.loan-bank-detail',
  })
  const { costs, rates } = useLoanRows(selectedProposal)
  // What has been sent can't be called back.
  useStepBack(() => {
    if (!isLoading) onChangeBankAccount()
  })
  const bank = banks.find(({ code }) => code === bankAccount.bankCode)

  return (
    <StepLayout
      footer={
        <ConfirmationFoot
          failure={Boolean(error) && t('failed', { context: failureOf(error) })}
          askedAgain={isAskedAgain && t('asked-again')}
          isLoading={isLoading}
          progress={t('confirming')}
          label={t('confirm', { amount: formatCurrency(amount) })}
          onConfirm={onConfirm}
        />
      }
    >
      <View>
        <Text.Body variant="large" intensity="600">
          {t('amount')}
        </Text.Body>
        <Amount value={amount} />
      </View>
      <Section
        title={t('account')}
        change={t('change')}
        changeName={t('change-account')}
        onChange={isLoading ? undefined : onChangeBankAccount}
      >
        <View style={styles.card}>
          <Text.Title variant="body">{bank?.name ?? bankAccount.bankCode}</Text.Title>
          <Text.Body intensity="600">
            {t(`account-${bankAccount.accountType}`, { number: bankAccount.accountNumber })}
          </Text.Body>
          {bank && <Text.Body intensity="600">{bank.disbursementTime}</Text.Body>}
        </View>
      </Section>
      <Section
        title={t('loan')}
        change={t('change')}
        changeName={t('change-instalments')}
        onChange={isLoading ? undefined : onChangeInstallments}
      >
        <SummaryCard.Details rows={[...costs, ...rates]} />
      </Section>
    </StepLayout>
  )
}

interface SectionProps {
  title: string
  change: string
  /** Tells one "change" from the other. */
  changeName: string
  /** Absent while nothing can be changed any more. */
  onChange?: () => void
  children: ReactNode
}

const Section = ({ title, change, changeName, onChange, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.heading}>
      <Text.Title variant="body" style={styles.title}>
        {title}
      </Text.Title>
      <Button.Ghost size="sm" aria-label={changeName} disabled={!onChange} onPress={onChange} style={styles.change}>
        {change}
      </Button.Ghost>
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  section: { gap: spacing[2] },
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  // Its label ends where the rows do.
  change: { paddingHorizontal: 0 },
  card: {
    padding: spacing[4],
    gap: spacing[1],
    borderWidth: 1,
    borderRadius: borderRadius.xl,
    borderColor: colors.neutral[200],
  },
})
