import { formatCurrency } from '@kuvo/currency-util-format'
import { type CashAdvanceLoanProposal, PlanRow, StepLayout } from '@kuvo/shared-feature-cash-advance'
import { useStepBack } from '@kuvo/shared-feature-orchestrator-flow'
import { SelectorList } from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { borderRadius, colors, spacing } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

interface SelectionProps {
  amount: number
  proposals: readonly CashAdvanceLoanProposal[]
  onProposalSelected: (proposal: CashAdvanceLoanProposal) => void
  onChangeAmount: () => void
}

export function LoanProposalSelection({ amount, proposals, onProposalSelected, onChangeAmount }: SelectionProps) {
  const { t } = useTranslation('feature-module-cash-advance-loan-proposals', {
    keyPrefix: 'cash-advance-loan-proposals.proposal-selection',
  })
  useStepBack(onChangeAmount)
  return (
    <StepLayout>
      <View style={styles.card}>
        <View style={styles.texts}>
          <Text.Body intensity="600">{t('amount')}</Text.Body>
          <Text.Title variant="section">{formatCurrency(amount)}</Text.Title>
        </View>
        <Button.Ghost size="sm" onPress={onChangeAmount}>
          {t('change')}
        </Button.Ghost>
      </View>
      <View style={styles.plans}>
        <Text.Title variant="section">{t(proposals.length > 0 ? 'question' : 'nothing')}</Text.Title>
        {proposals.length > 0 && (
          <SelectorList.Root>
            <SelectorList.Items
              data={proposals}
              keyExtractor={({ tenure }) => String(tenure)}
              renderItem={(proposal) => (
                <PlanRow
                  label={t('installment-label', { count: proposal.tenure })}
                  monthlyAmount={proposal.monthlyAmount}
                  onPress={() => onProposalSelected(proposal)}
                />
              )}
            />
          </SelectorList.Root>
        )}
      </View>
    </StepLayout>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing[4],
    borderWidth: 1,
    borderRadius: borderRadius.xl,
    borderColor: colors.neutral[200],
    backgroundColor: colors.system[50],
  },
  texts: { flex: 1 },
  plans: { gap: spacing[4] },
})
