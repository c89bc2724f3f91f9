import { advanceConfig } from '@kuvo/shared-feature-cash-advance'
import {
  CASH_ADVANCE_CLOSE_CHECKOUT,
  isTrial,
  OrchestratorContext,
  type StepPayload,
} from '@kuvo/shared-feature-orchestrator-flow'
import { EventBusManager } from '@kuvo/util-event-bus'
import { use, useCallback } from 'react'
import { type AcceptanceFields, formatPayloadLoanDetails, formatToggleConfigLoanDetails } from './loanDetails'

/** A loan of the server's shows as it is; only a trial makes one up. */
export function useCashAdvanceLoanAcceptance(payload: StepPayload<AcceptanceFields>) {
  const { processId } = use(OrchestratorContext)
  const details = isTrial(processId)
    ? formatToggleConfigLoanDetails(advanceConfig())
    : formatPayloadLoanDetails(payload)
  const onClose = useCallback(() => EventBusManager.emit(CASH_ADVANCE_CLOSE_CHECKOUT), [])
  return { ...details, onClose }
}
