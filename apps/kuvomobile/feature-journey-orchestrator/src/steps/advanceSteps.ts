import { OrchestratorStepName } from '@kuvo/shared-feature-orchestrator-flow'
import { lazyScreen } from '@kuvo/util-navigation'
import type { StepsMap } from './types'
import { withAdvanceFeedback } from './withAdvanceFeedback'

/** Of a cash advance, and the check of somebody's phone. */
export const advanceSteps: StepsMap = {
  [OrchestratorStepName.CASH_ADVANCE_REGISTER_DEVICE_CONTEXT]: withAdvanceFeedback(
    lazyScreen(
      () => import('@kuvo/feature-module-cash-advance-register-device-context'),
      'CashAdvanceRegisterDeviceContextStage',
    ),
  ),
  [OrchestratorStepName.PHONE_VALIDATION]: lazyScreen(
    () => import('@kuvo/feature-module-checkout-phone-validation'),
    'PhoneValidationStage',
  ),
  [OrchestratorStepName.CASH_ADVANCE_AMOUNT]: withAdvanceFeedback(
    lazyScreen(() => import('@kuvo/feature-module-cash-advance-amount'), 'CashAdvanceAmountStage'),
  ),
  [OrchestratorStepName.CASH_ADVANCE_AMOUNT_LOAN_SELECTION]: withAdvanceFeedback(
    lazyScreen(
      () => import('@kuvo/feature-module-cash-advance-amount-loan-selection'),
      'CashAdvanceAmountLoanSelectionStage',
    ),
  ),
  [OrchestratorStepName.CASH_ADVANCE_LOAN_PROPOSALS]: withAdvanceFeedback(
    lazyScreen(() => import('@kuvo/feature-module-cash-advance-loan-proposals'), 'CashAdvanceLoanProposalsStage'),
  ),
  [OrchestratorStepName.CASH_ADVANCE_LOAN_ACCEPTANCE]: lazyScreen(
    () => import('@kuvo/feature-module-cash-advance-loan-acceptance'),
    'CashAdvanceLoanAcceptanceStep',
  ),
  [OrchestratorStepName.CASH_ADVANCE_FD_FEEDBACK]: lazyScreen(
    () => import('@kuvo/feature-module-cash-advance-fd-feedback'),
    'CashAdvanceFdFeedbackStage',
  ),
}
