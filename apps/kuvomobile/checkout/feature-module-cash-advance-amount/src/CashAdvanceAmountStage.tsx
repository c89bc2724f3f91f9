import { formatCurrency } from '@kuvo/currency-util-format'
import { AdvanceQuestionnaire, StepLayout } from '@kuvo/shared-feature-cash-advance'
import { type StepProps, useOrchestratorNavigation } from '@kuvo/shared-feature-orchestrator-flow'
import { Banner, BottomSheetInput, Button, Input, Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { type AmountFields, useCashAdvanceAmount } from './useCashAdvanceAmount'

/** Asks how much somebody wants to receive. */
export function CashAdvanceAmountStage({ payload, processId }: StepProps<AmountFields>) {
  const { t } = useTranslation('feature-module-cash-advance-amount')
  const { isFullScreen } = useOrchestratorNavigation()
  const { field, limits, amountError, canGoOn, goOn, isLoading, failure } = useCashAdvanceAmount({ payload, processId })
  const min = limits.minAmount ? formatCurrency(limits.minAmount) : ''
  const max = limits.maxAmount ? formatCurrency(limits.maxAmount) : ''
  const Field = isFullScreen ? Input : BottomSheetInput
  return (
    <>
      <StepLayout
        footer={
          <>
            {failure && <Banner role="alert" type="danger" avatarIcon="warning" description={failure} />}
            <Button.Primary isFullWidth disabled={!canGoOn} isLoading={isLoading} onPress={goOn}>
              {t('continue')}
            </Button.Primary>
          </>
        }
      >
        <Text.Title variant="screen">{t('question')}</Text.Title>
        <Field
          {...field}
          label={t('label')}
          keyboardType="number-pad"
          returnKeyType="done"
          placeholder="$ 0"
          maxLength={16}
          disabled={isLoading}
          status={amountError ? 'error' : undefined}
          helper={amountError ? t(amountError, { min, max }) : min && max && t('range', { min, max })}
          onSubmitEditing={goOn}
        />
      </StepLayout>
      <AdvanceQuestionnaire />
    </>
  )
}
