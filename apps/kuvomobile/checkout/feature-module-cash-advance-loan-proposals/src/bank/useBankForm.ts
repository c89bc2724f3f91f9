import { valibotResolver } from '@hookform/resolvers/valibot'
import { useOrchestratorNavigation } from '@kuvo/shared-feature-orchestrator-flow'
import { useForm } from 'react-hook-form'
import { useAccountHolder, useBankList } from './accountData'
import { AccountType, type BankFormValues, bankFormSchema } from './bankForm'

interface BankFormOptions {
  preSelectedBankCode?: string
  initialValues?: BankFormValues
  onSubmit: (values: BankFormValues) => void
}

export function useBankForm({ preSelectedBankCode, initialValues, onSubmit }: BankFormOptions) {
  const { currentStepPayload } = useOrchestratorNavigation()
  const accountHolder = useAccountHolder(currentStepPayload)
  const banks = useBankList(currentStepPayload)
  const wanted = initialValues?.bankCode ?? preSelectedBankCode
  const form = useForm<BankFormValues>({
    resolver: valibotResolver(bankFormSchema),
    mode: 'onTouched',
    defaultValues: {
      // Only what can be seen in the list counts as chosen.
      bankCode: banks.some(({ code }) => code === wanted) ? wanted : '',
      accountNumber: initialValues?.accountNumber ?? '',
      accountType: initialValues?.accountType ?? AccountType.Savings,
    },
  })
  return {
    form,
    accountHolder,
    banks,
    handleSubmit: form.handleSubmit((values) => onSubmit(values)),
    isValid: form.formState.isValid,
  }
}
