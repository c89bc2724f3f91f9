import { formatCurrency } from '@kuvo/currency-util-format'
import { failureOf } from '@kuvo/data-access-graphql'
import { type CashAdvanceLoanProposal, DetailRows, StepLayout, useLoanRows } from '@kuvo/shared-feature-cash-advance'
import { useStepBack } from '@kuvo/shared-feature-orchestrator-flow'
import { Amount } from '@kuvo/ui-components'
import { Banner, Button, Text } from '@kuvo/ui-kit'
import { borderRadius, colors, spacing } from '@kuvo/ui-theme'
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
        <>
          {Boolean(error) && !isLoading && (
            <Banner
              role="alert"
              type="danger"
              avatarIcon="warning"
              description={t('failed', { context: failureOf(error) })}
            />
          )}
          {isAskedAgain && <Banner role="alert" type="warning" avatarIcon="warning" description={t('asked-again')} />}
          {isLoading && (
            <Text.Body role="status" intensity="600" align="center">
              {t('confirming')}
            </Text.Body>
          )}
          <Button.Primary isFullWidth isLoading={isLoading} onPress={onConfirm}>
            {t('confirm', { amount: formatCurrency(amount) })}
          </Button.Primary>
        </>
      }
    >
      <View>
        <Text.Body variant="large" intensity="600">
          {t('amount')}
        </Text.Body>
        <Amount value={amount} />
      </View>
      <View style={styles.section}>
        <View style={styles.heading}>
          <Text.Title variant="body" style={styles.title}>
            {t('account')}
          </Text.Title>
          <Button.Ghost
            size="sm"
            aria-label={t('change-account')}
            disabled={isLoading}
            onPress={onChangeBankAccount}
            style={styles.change}
          >
            {t('change')}
          </Button.Ghost>
        </View>
        <View style={styles.card}>
          <Text.Title variant="body">{bank?.name ?? bankAccount.bankCode}</Text.Title>
          <Text.Body intensity="600">
            {t(`account-${bankAccount.accountType}`, { number: bankAccount.accountNumber })}
          </Text.Body>
          {bank && <Text.Body intensity="600">{bank.disbursementTime}</Text.Body>}
        </View>
      </View>
      <View style={styles.section}>
        <View style={styles.heading}>
          <Text.Title variant="body" style={styles.title}>
            {t('loan')}
          </Text.Title>
          <Button.Ghost
            size="sm"
            aria-label={t('change-instalments')}
            disabled={isLoading}
            onPress={onChangeInstallments}
            style={styles.change}
          >
            {t('change')}
          </Button.Ghost>
        </View>
        <DetailRows rows={[...costs, ...rates]} />
      </View>
    </StepLayout>
  )
}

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
