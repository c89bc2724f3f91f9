import { RadioOptions } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'
import { ACCOUNT_TYPES, type AccountType } from './bankForm'

interface SelectorProps {
  value: AccountType
  onChange: (type: AccountType) => void
  accessibilityLabel: string
}

export function AccountTypeSelector({ value, onChange, accessibilityLabel }: SelectorProps) {
  const { t } = useTranslation('feature-module-cash-advance-loan-proposals', {
    keyPrefix: 'cash-advance-loan-proposals.bank-form.account-types',
  })
  return (
    <RadioOptions
      options={ACCOUNT_TYPES.map((type) => ({ value: type, label: t(type) }))}
      value={value}
      onValueChange={onChange}
      accessibilityLabel={accessibilityLabel}
    />
  )
}
