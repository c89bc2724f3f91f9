import { StepLayout } from '@kuvo/shared-feature-cash-advance'
import { QUICK_PAY_RESET_TO_HOME, useOrchestratorNavigation } from '@kuvo/shared-feature-orchestrator-flow'
import { ErrorState, FormField } from '@kuvo/ui-components'
import { BottomSheetInput, Button, Input, Text } from '@kuvo/ui-kit'
import { EventBusManager } from '@kuvo/util-event-bus'
import type { FieldError } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { AccountTypeSelector } from './AccountTypeSelector'
import { BankPicker } from './BankPicker'
import type { BankFormValues } from './bankForm'
import { HolderCard } from './HolderCard'
import { useBankForm } from './useBankForm'

interface BankFormProps {
  preSelectedBankCode?: string
  initialValues?: BankFormValues
  onSubmit: (values: BankFormValues) => void
}

/** Asks for the account to which the money goes. */
export function BankForm(props: BankFormProps) {
  const { t } = useTranslation('feature-module-cash-advance-loan-proposals', {
    keyPrefix: 'cash-advance-loan-proposals.bank-form',
  })
  const { isFullScreen } = useOrchestratorNavigation()
  const { form, accountHolder, banks, handleSubmit } = useBankForm(props)
  const { control, formState } = form
  const errorOf = (error?: FieldError) => (error?.message ? t(`errors.${error.message}`) : undefined)

  if (!accountHolder) {
    return (
      <ErrorState
        title={t('no-holder.title')}
        description={t('no-holder.description')}
        retryButtonText={t('no-holder.button')}
        onRetry={() => EventBusManager.emit(QUICK_PAY_RESET_TO_HOME)}
      />
    )
  }
  const NumberInput = isFullScreen ? Input : BottomSheetInput
  return (
    <StepLayout>
      <Text.Title variant="section">{t('title')}</Text.Title>
      <HolderCard holder={accountHolder} />
      <FormField control={control} name="bankCode" label={t('bank')} error={errorOf(formState.errors.bankCode)}>
        {({ value, onValueChange, status, accessibilityLabel, accessibilityHint }) => (
          <BankPicker
            banks={banks}
            selectedCode={value}
            onSelect={onValueChange}
            hasError={status === 'error'}
            accessibilityLabel={accessibilityLabel}
            accessibilityHint={accessibilityHint}
          />
        )}
      </FormField>
      <FormField
        control={control}
        name="accountNumber"
        label={t('account-number')}
        error={errorOf(formState.errors.accountNumber)}
        returnKeyType="done"
      >
        {({ onValueChange, ...field }) => (
          <NumberInput {...field} onChangeText={onValueChange} keyboardType="number-pad" autoComplete="off" />
        )}
      </FormField>
      <FormField control={control} name="accountType" label={t('account-type')}>
        {({ value, onValueChange, accessibilityLabel }) => (
          <AccountTypeSelector value={value} onChange={onValueChange} accessibilityLabel={accessibilityLabel} />
        )}
      </FormField>
      {/* Beside the keyboard a small phone has room for the field alone. */}
      <View style={styles.button}>
        <Button.Primary isFullWidth onPress={() => void handleSubmit()}>
          {t('continue')}
        </Button.Primary>
      </View>
    </StepLayout>
  )
}

const styles = StyleSheet.create({ button: { marginTop: 'auto' } })
