import { formatCurrency } from '@kuvo/currency-util-format'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { useTranslation } from 'react-i18next'
import { MINIMUM_AMOUNT_COP } from '../constants'
import {
  RepaymentStepWizardPickerItemDisclosedContent,
  RepaymentStepWizardPickerItemHeader,
  RepaymentStepWizardPickerItemLabel,
  RepaymentStepWizardPickerItemParagraph,
} from '../wizard/StepWizard'

interface OptionProps {
  label: string
  message: string
}

const Option = ({ label, message }: OptionProps) => (
  <>
    <RepaymentStepWizardPickerItemHeader>
      <RepaymentStepWizardPickerItemLabel>{label}</RepaymentStepWizardPickerItemLabel>
    </RepaymentStepWizardPickerItemHeader>
    <RepaymentStepWizardPickerItemDisclosedContent>
      <RepaymentStepWizardPickerItemParagraph>{message}</RepaymentStepWizardPickerItemParagraph>
    </RepaymentStepWizardPickerItemDisclosedContent>
  </>
)

/** One amount of what the person owes, in the words of their situation. */
const optionOf = (name: string, field: 'minPayment' | 'fullPayment' | 'delinquencyBalance', hasDate = false) =>
  function AmountOption() {
    const { t } = useTranslation('feature-module-lending', { keyPrefix: `repayment.amount-selection.options.${name}` })
    const { financialStatus } = useAppSelector(({ lending }) => lending)
    const paymentDate = getFormattedDate(financialStatus.payDay ?? '', DateFormats.DAY_WITH_FAR_YEAR)
    return (
      <Option
        label={t('label', { amount: formatCurrency(financialStatus[field]) })}
        message={t('message', hasDate ? { paymentDate } : {})}
      />
    )
  }

export const RepaymentCurrentAmountOption = optionOf('payment-value', 'minPayment', true)
export const RepaymentCurrentAmountFinalOption = optionOf('payment-value-final', 'minPayment')
export const RepaymentTotalAmountOption = optionOf('total-payment-value', 'fullPayment')
export const RepaymentSoftDelinquencyAmountOption = optionOf('soft-delinquency', 'delinquencyBalance')
export const RepaymentDelinquencyAmountOption = optionOf('delinquency', 'delinquencyBalance')
export const RepaymentDelinquencyFinalAmountOption = optionOf('delinquency-final', 'fullPayment')
export const RepaymentDelinquencyCloseDueDateAmountOption = optionOf('delinquency-close-due-date', 'minPayment', true)
export const RepaymentOldDelinquencyAmountOption = optionOf('old-delinquency', 'delinquencyBalance', true)
export const RepaymentDelinquencyThresholdAmountOption = optionOf('delinquency-threshold', 'minPayment', true)

/** Its field stands under the list, so that a screen reader finds it apart from the choice. */
export function RepaymentOtherAmountOption() {
  const { t } = useTranslation('feature-module-lending', {
    keyPrefix: 'repayment.amount-selection.options.other-value',
  })
  return <Option label={t('label')} message={t('message', { amount: formatCurrency(MINIMUM_AMOUNT_COP) })} />
}
