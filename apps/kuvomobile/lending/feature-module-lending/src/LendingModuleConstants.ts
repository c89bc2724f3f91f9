import {
  MINIMUM_AMOUNT_COP,
  PaymentHistoryLimit,
  PaymentListLimit,
  PaymentType,
  TagType,
} from '@kuvo/feature-module-repayment'
import { CupoState, CupoStateReason } from '@kuvo/shared-state'
import { termsAndConditionsUrl } from './credit-line/termsAndConditionsUrl'

/** The `modalName` of the analytics event `viewModal`. */
const MODAL_EVENTS = { GUARANTEE_MODAL: 'GUARANTEE_MODAL', HVV_MODAL: 'HVV_MODAL' } as const

/** What other features need to know of lending. */
export const LendingModuleConstants = {
  CupoState,
  CupoStateReason,
  MINIMUM_AMOUNT_COP,
  PaymentType,
  TagType,
  PaymentListLimit,
  PaymentHistoryLimit,
  MODAL_EVENTS,
  termsAndConditionsCupoUrl: termsAndConditionsUrl,
} as const
