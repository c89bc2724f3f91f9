import {
  type AmountLimits,
  advanceConfig,
  computeAmountError,
  parseNumericValue,
  resolveAmountLimits,
  useSubmitAmount,
} from '@kuvo/shared-feature-cash-advance'
import {
  isTrial,
  OrchestratorStepName,
  type StepProps,
  useOrchestratorSheet,
} from '@kuvo/shared-feature-orchestrator-flow'
import { useAmountField } from '@kuvo/ui-components'
import { useState } from 'react'

export interface AmountFields {
  cashAdvanceLimits: AmountLimits
  /** What they have chosen before, if they are back to change it. */
  selectedAmount?: number
}

export function useCashAdvanceAmount({ payload, processId }: Pick<StepProps<AmountFields>, 'payload' | 'processId'>) {
  const { showTrialStep } = useOrchestratorSheet()
  const { submitAmount, isLoading, failure } = useSubmitAmount(processId)
  const [typed, setTyped] = useState(payload.selectedAmount ?? 0)
  const field = useAmountField(typed, setTyped)
  const isOnPhone = isTrial(processId)
  const limits = resolveAmountLimits({ isPilotEnabled: !isOnPhone, payload, toggleConfig: advanceConfig() })
  const numericValue = parseNumericValue(field.value)
  const amountError = computeAmountError({ numericValue, ...limits })

  function goOn() {
    if (numericValue === 0 || amountError || isLoading) return
    if (isOnPhone) {
      showTrialStep(OrchestratorStepName.CASH_ADVANCE_LOAN_PROPOSALS, { ...payload, selectedAmount: numericValue })
    } else submitAmount({ amount: numericValue })
  }
  return { field, limits, amountError, canGoOn: numericValue > 0 && !amountError, goOn, isLoading, failure }
}
