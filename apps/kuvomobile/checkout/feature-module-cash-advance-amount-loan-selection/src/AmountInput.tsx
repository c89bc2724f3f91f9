import { PlanRow, StepLayout } from '@kuvo/shared-feature-cash-advance'
import type { InstallmentRow } from '@kuvo/shared-feature-orchestrator-flow'
import { SelectorList } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { spacing } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { AmountSelector } from './slider/AmountSelector'

interface AmountInputProps {
  amount: number
  minAmount: number
  maxAmount: number
  loanOptions: readonly InstallmentRow[]
  onAmountChange: (amount: number) => void
  onOptionSelected: (option: InstallmentRow) => void
  footer?: ReactNode
}

/** How much somebody receives, and in how many instalments they could pay that back. */
export function AmountInput({ loanOptions, onOptionSelected, footer, ...selector }: AmountInputProps) {
  const { t } = useTranslation('feature-module-cash-advance-amount-loan-selection', {
    keyPrefix: 'cash-advance-amount-loan-selection.amount-input',
  })
  return (
    <StepLayout footer={footer}>
      <AmountSelector {...selector} />
      {loanOptions.length > 0 && (
        <View style={styles.plans}>
          <Text.Title variant="section">{t('section-title')}</Text.Title>
          <SelectorList.Root>
            <SelectorList.Items
              data={loanOptions}
              keyExtractor={({ tenure }) => String(tenure)}
              renderItem={(option) => (
                <PlanRow
                  label={t('installment-label', { count: option.tenure })}
                  monthlyAmount={option.monthlyAmount}
                  onPress={() => onOptionSelected(option)}
                />
              )}
            />
          </SelectorList.Root>
        </View>
      )}
    </StepLayout>
  )
}

const styles = StyleSheet.create({ plans: { gap: spacing[4] } })
