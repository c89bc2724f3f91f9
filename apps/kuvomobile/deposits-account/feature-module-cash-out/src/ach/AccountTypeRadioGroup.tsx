import { DepositTransactionAccountType as AccountType } from '@kuvo/shared-bff-util-documents'
import { FormField, RadioOptions } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'

export const ACCOUNT_TYPE_LABELS = {
  [AccountType.Savings]: 'savings',
  [AccountType.Checking]: 'checking',
  [AccountType.ElectronicDeposit]: 'electronic-deposit',
} as const

const { Savings, Checking, ElectronicDeposit } = AccountType

interface AccountTypeRadioGroupProps {
  /** Some banks have no others. */
  isOnlySavings?: boolean
}

/** Which kind of account it is, in the form around it. */
export function AccountTypeRadioGroup({ isOnlySavings = false }: AccountTypeRadioGroupProps) {
  const { t } = useTranslation('feature-module-cash-out', {
    keyPrefix: 'cash-out.screens.bank-selection.form.account-type',
  })
  const { control } = useFormContext<{ destinationAccount: { type?: AccountType } }>()
  const types = isOnlySavings ? [Savings] : [Savings, Checking, ElectronicDeposit]
  return (
    <FormField control={control} name="destinationAccount.type" label={t('label')}>
      {(field) => (
        <RadioOptions
          {...field}
          isPlain
          options={types.map((value) => {
            const label = t(`options.${ACCOUNT_TYPE_LABELS[value]}`)
            return {
              value,
              label,
              children: <AccountTypeRadioLabel label={label} value={value} selectedValue={field.value} />,
            }
          })}
        />
      )}
    </FormField>
  )
}

interface LabelProps {
  label: string
  value: AccountType
  selectedValue?: AccountType
}

const AccountTypeRadioLabel = ({ label, value, selectedValue }: LabelProps) => (
  <Text.Body intensity={value === selectedValue ? 'strong' : 'default'}>{label}</Text.Body>
)
