import { OrchestratorStepName } from '@kuvo/shared-feature-orchestrator-flow'
import { lazyScreen } from '@kuvo/util-navigation'
import type { StepsMap } from './types'

export const purchaseSteps: StepsMap = {
  [OrchestratorStepName.RETRIEVE_DEVICE_CONTEXT]: lazyScreen(
    () => import('@kuvo/feature-module-checkout-register-device-context'),
    'RegisterDeviceContextStage',
  ),
  [OrchestratorStepName.SELECT_PAYMENT_METHOD]: lazyScreen(
    () => import('@kuvo/feature-module-checkout-payment-methods'),
    'PaymentMethodsStage',
  ),
  [OrchestratorStepName.IDV_REQUESTED]: lazyScreen(
    () => import('@kuvo/feature-module-originations-identity-verification'),
    'IdentityVerificationStep',
  ),
  [OrchestratorStepName.SELECT_LOAN_PROPOSAL]: lazyScreen(
    () => import('@kuvo/feature-module-originations-loan-proposal'),
    'LoanProposalStage',
  ),
  [OrchestratorStepName.PSE_STEP]: lazyScreen(() => import('@kuvo/feature-module-checkout-pse'), 'PseStep'),
  [OrchestratorStepName.APPLICATION_APPROVED]: lazyScreen(
    () => import('@kuvo/feature-module-originations-application-approved'),
    'ApplicationApprovedStage',
  ),
  [OrchestratorStepName.APPLICATION_CLOSED]: lazyScreen(
    () => import('@kuvo/feature-module-originations-application-closed'),
    'ApplicationClosedStage',
  ),
  [OrchestratorStepName.CHECKOUT_CLOSED]: lazyScreen(
    () => import('@kuvo/feature-module-checkout-closed'),
    'CheckoutClosedStep',
  ),
}
