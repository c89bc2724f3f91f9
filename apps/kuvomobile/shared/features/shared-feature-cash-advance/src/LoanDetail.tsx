import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { formatCurrency } from '@kuvo/currency-util-format'
import { CashAdvanceBankOption, InterestInfoModal, useStepBack } from '@kuvo/shared-feature-orchestrator-flow'
import { Amount, SelectorList, SummaryCard } from '@kuvo/ui-components'
import { Banner, Button, Icon, IconName, Loader, Text } from '@kuvo/ui-kit'
import { spacing } from '@kuvo/ui-theme'
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { StepLayout } from './StepLayout'
import type { CashAdvanceLoanProposal } from './types'
import { useLoanRows } from './useLoanRows'

interface LoanDetailProps {
  amount: number
  selectedProposal: CashAdvanceLoanProposal
  /** Whether the money can go to any other bank. */
  showBrebMethod: boolean
  onChangeProposal: () => void
  onConfirm: (bank: CashAdvanceBankOption) => void
  /** What was chosen is on its way: nothing else can be. */
  isLoading?: boolean
  /** Why it hasn't arrived. */
  failure?: string
}

/** One plan with all that it costs, and the ways in which the money is paid out. */
export function LoanDetail({
  amount,
  selectedProposal,
  showBrebMethod,
  onChangeProposal,
  onConfirm,
  isLoading = false,
  failure,
}: LoanDetailProps) {
  const { t } = useTranslation('shared-feature-cash-advance', { keyPrefix: 'loan-detail' })
  const { costs, rates } = useLoanRows(selectedProposal)
  const info = useRef<BottomSheetModal>(null)
  const known = rates.flatMap(([label, value]) => (value ? [{ label, value }] : []))
  const [chosen, setChosen] = useState<CashAdvanceBankOption>()
  useStepBack(() => {
    if (!isLoading) onChangeProposal()
  })
  const banks = [CashAdvanceBankOption.BANCOLOMBIA, ...(showBrebMethod ? [CashAdvanceBankOption.OTHER] : [])]

  return (
    <StepLayout>
      <View>
        <Text.Body variant="large" intensity="600">
          {t('monthly', { count: selectedProposal.tenure })}
        </Text.Body>
        <Amount value={selectedProposal.monthlyAmount} />
      </View>
      <View style={styles.terms}>
        <SummaryCard.Details rows={[[t('amount'), formatCurrency(amount)], ...costs]} />
        <View style={styles.actions}>
          <Button.Ghost size="sm" disabled={isLoading} onPress={onChangeProposal} style={styles.action}>
            {t('change')}
          </Button.Ghost>
          {known.length > 0 && (
            <Button.Ghost size="sm" onPress={() => info.current?.present()} style={styles.action}>
              {t('rates')}
            </Button.Ghost>
          )}
        </View>
      </View>
      <View style={styles.payout}>
        <Text.Title variant="section">{t('payout')}</Text.Title>
        {failure && <Banner role="alert" type="danger" avatarIcon="warning" description={failure} />}
        <SelectorList.Root>
          <SelectorList.Items
            data={banks}
            keyExtractor={(bank) => bank}
            renderItem={(bank) => (
              <SelectorList.Item
                disabled={isLoading}
                onPress={() => {
                  setChosen(bank)
                  onConfirm(bank)
                }}
              >
                <Icon name="bank" color="kuvo" intensity="700" />
                <View style={styles.bank}>
                  <Text.Title variant="body">{t(`banks.${bank}.name`)}</Text.Title>
                  <Text.Body intensity="600">{t(`banks.${bank}.description`)}</Text.Body>
                </View>
                {isLoading && bank === chosen ? <Loader size="sm" /> : <Icon name={IconName.Right} size={20} />}
              </SelectorList.Item>
            )}
          />
        </SelectorList.Root>
      </View>
      <InterestInfoModal ref={info} sections={[known]} />
    </StepLayout>
  )
}

const styles = StyleSheet.create({
  terms: { gap: spacing[2] },
  actions: { flexDirection: 'row', justifyContent: 'space-between' },
  // Their labels end where the rows do.
  action: { paddingHorizontal: 0 },
  payout: { gap: spacing[3] },
  bank: { flex: 1 },
})
