/** The steps of a process that the server leads, by the names that its messages carry. */
export const OrchestratorStepName = {
  RETRIEVE_DEVICE_CONTEXT: 'RETRIEVE_DEVICE_CONTEXT',
  SELECT_PAYMENT_METHOD: 'SELECT_PAYMENT_METHOD',
  IDV_REQUESTED: 'IDV_STARTED',
  SELECT_LOAN_PROPOSAL: 'LOAN_PROPOSAL_LOADED',
  APPLICATION_APPROVED: 'APPLICATION_APPROVED',
  APPLICATION_CLOSED: 'APPLICATION_CLOSED',
  CASH_ADVANCE_AMOUNT: 'CASH_ADVANCE_AMOUNT',
  CASH_ADVANCE_FD_FEEDBACK: 'CASH_ADVANCE_FD_FEEDBACK',
  PHONE_VALIDATION: 'VALIDATE_CELLPHONE',
  CHECKOUT_CLOSED: 'CHECKOUT_CLOSED',
  CASH_ADVANCE_AMOUNT_LOAN_SELECTION: 'CASH_ADVANCE_AMOUNT_LOAN_SELECTION',
  CASH_ADVANCE_LOAN_PROPOSALS: 'CASH_ADVANCE_LOAN_PROPOSALS',
  CASH_ADVANCE_LOAN_ACCEPTANCE: 'CASH_ADVANCE_LOAN_ACCEPTANCE',
  CASH_ADVANCE_REGISTER_DEVICE_CONTEXT: 'CASH_ADVANCE_REGISTER_DEVICE_CONTEXT',
  PSE_STEP: 'REDIRECT_TO_PSE',
} as const
export type OrchestratorStepName = (typeof OrchestratorStepName)[keyof typeof OrchestratorStepName]

export const OrchestratorStepStatus = {
  PROCESSING: 'PROCESSING',
  SUCCESS: 'SUCCESS',
  APPROVED: 'APPROVED',
  REJECTED: 'REJECTED',
  FAILED: 'FAILED',
  CANCELLED: 'CANCELLED',
  EXPIRED: 'EXPIRED',
} as const
export type OrchestratorStepStatus = (typeof OrchestratorStepStatus)[keyof typeof OrchestratorStepStatus]

/** What steps share with the journey around them. */
export const SHARED_STEPS_DATA_KEY = {
  PaymentMethodsCount: 'paymentMethodsCount',
  HideOrchestratorHeader: 'hideOrchestratorHeader',
} as const

/** To which bank a cash advance can go. */
export const CashAdvanceBankOption = { BANCOLOMBIA: 'Bancolombia', OTHER: 'Other' } as const
export type CashAdvanceBankOption = (typeof CashAdvanceBankOption)[keyof typeof CashAdvanceBankOption]

/** Who guarantees a cash advance, by their code. */
export const CashAdvanceProviderOption = {
  FNG: 'FONDO NACIONAL DE GARANTÍAS S.A.',
  FGA: 'Fondo de Garantías S.A.',
} as const

/** By these events a step asks the journey around it to lead somewhere else. */
const event = <Name extends string>(name: Name) => `FEATURE_JOURNEY_ORCHESTRATOR.${name}` as const
/** `{ applicationId }` */
export const QUICK_PAY_GO_TO_PURCHASE_SUMMARY = event('QUICK_PAY_GO_TO_PURCHASE_SUMMARY')
/** `{ merchantSlug, storeName? }` */
export const QUICK_PAY_GO_TO_MERCHANT_PROFILE = event('QUICK_PAY_GO_TO_MERCHANT_PROFILE')
/** `{ screen? }`, a tab's name */
export const QUICK_PAY_RESET_TO_HOME = event('QUICK_PAY_RESET_TO_HOME')
export const CASH_ADVANCE_CLOSE_CHECKOUT = event('CASH_ADVANCE_CLOSE_CHECKOUT')
