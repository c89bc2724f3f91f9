import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useOrchestratorNavigation, useStepBack } from '@kuvo/shared-feature-orchestrator-flow'
import { useRef, useState } from 'react'
import { useAccountHolder, useBankList } from './accountData'
import { BankConfirmation } from './BankConfirmation'
import { BankForm } from './BankForm'
import type { BankFormValues } from './bankForm'

interface FlowProps {
  preSelectedBankCode?: string
  initialValues?: BankFormValues
  onConfirmed: (values: BankFormValues) => void
  onBack: () => void
}

/** The account is typed, read once more, and only then taken. */
export function BankAccountFlow({ preSelectedBankCode, initialValues, onConfirmed, onBack }: FlowProps) {
  const { currentStepPayload } = useOrchestratorNavigation()
  const holder = useAccountHolder(currentStepPayload)
  const banks = useBankList(currentStepPayload)
  const [submitted, setSubmitted] = useState(initialValues)
  const sheet = useRef<BottomSheetModal>(null)
  useStepBack(onBack)
  return (
    <>
      <BankForm
        preSelectedBankCode={preSelectedBankCode}
        initialValues={submitted}
        onSubmit={(values) => {
          setSubmitted(values)
          sheet.current?.present()
        }}
      />
      <BankConfirmation
        ref={sheet}
        holder={holder}
        values={submitted}
        banks={banks}
        onConfirm={() => {
          sheet.current?.dismiss()
          if (submitted) onConfirmed(submitted)
        }}
        onModify={() => sheet.current?.dismiss()}
      />
    </>
  )
}
