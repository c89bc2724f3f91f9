import { OrchestratorStepName } from '@kuvo/shared-feature-orchestrator-flow'
import { lazyScreen } from '@kuvo/util-navigation'
import type { StepsMap } from './types'

export const purchaseSteps: StepsMap = {
  [OrchestratorStepName.RETRIEVE_DEVICE_CONTEXT]: lazyScreen(
    () => import('@kuvo/feature-module-checkout-register-device-context'),
    'RegisterDeviceContextStage',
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
