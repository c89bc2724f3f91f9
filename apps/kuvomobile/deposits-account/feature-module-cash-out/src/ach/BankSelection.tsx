import { AnimatedButtonDescription, BankSelect } from '@kuvo/deposits-ui-components'
import { FormField, RetryNotice } from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useBanks, useBankValidations } from '../banks/banks'
import { Step } from '../components/Step'
import { AccountTypeRadioGroup } from './AccountTypeRadioGroup'
import { BankSelectionProvider, useBankSelectionContext } from './BankSelectionProvider'

/** At which bank the money arrives, and in which account. */
export const BankSelection = () => (
  <BankSelectionProvider>
    <BankSelectionContent />
  </BankSelectionProvider>
)

function BankSelectionContent() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.bank-selection' })
  const { handleContinue, statuses } = useBankSelectionContext()
  return (
    <Step
      question={t('title')}
      footer={
        <AnimatedButtonDescription description={t('button-details')} disabled={statuses.isDisabled}>
          <Button.Primary
            isFullWidth
            disabled={statuses.isDisabled}
            isLoading={statuses.isRefetching}
            onPress={handleContinue}
          >
            {t('form.submit-label')}
          </Button.Primary>
        </AnimatedButtonDescription>
      }
    >
      <BankSelectionForm />
    </Step>
  )
}

function BankSelectionForm() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.bank-selection.form' })
  const { form, bank } = useBankSelectionContext()
  const { control } = form
  const { data: banks = [], isPending, isLoadingError, refetch } = useBanks()
  const { isBankManagedByCellphoneNumber, isBankWithOnlySavingAccounts } = useBankValidations(bank)
  if (isLoadingError)
    return (
      <RetryNotice onRetry={() => void refetch()}>
        <Text.Body variant="large">{t('no-banks')}</Text.Body>
      </RetryNotice>
    )
  return (
    <>
      <FormField control={control} name="destinationAccount.financialInstitution" label={t('bank.label')}>
        {() => (
          <BankSelect
            control={control}
            name="destinationAccount.financialInstitution"
            banks={banks}
            isLoading={isPending}
            placeholder={t('bank.placeholder')}
          />
        )}
      </FormField>
      <AccountTypeRadioGroup isOnlySavings={isBankWithOnlySavingAccounts} />
      <FormField
        control={control}
        name="destinationAccount.number"
        label={t(isBankManagedByCellphoneNumber ? 'cellphone' : 'number')}
        hint={t(isBankManagedByCellphoneNumber ? 'cellphone-hint' : 'number-hint')}
        keyboardType="number-pad"
        returnKeyType="done"
      />
    </>
  )
}
