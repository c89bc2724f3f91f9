export const CupoState = {
  AVAILABLE: 'AVAILABLE',
  FROZEN: 'FROZEN',
  CANCELED: 'CANCELED',
  NOT_ASSIGNED: 'NOT_ASSIGNED',
  BLOCKED: 'BLOCKED',
} as const
export type CupoState = (typeof CupoState)[keyof typeof CupoState]

export const CupoStateReason = {
  SOFT_DELINQUENCY: 'SOFT_DELINQUENCY',
  DELINQUENCY: 'DELINQUENCY',
  DELINQUENCY_THRESHOLD: 'DELINQUENCY_THRESHOLD',
  ECM_POLICY: 'ECM_POLICY',
  PER_USER_REQUEST: 'PER_USER_REQUEST',
  // The server spells it with two L.
  ALL_LOANS_CANCELED: 'ALL_LOANS_CANCELLED',
} as const
export type CupoStateReason = (typeof CupoStateReason)[keyof typeof CupoStateReason]

export const PaymentStatus = {
  COMPLETED: 'COMPLETED',
  UP_TO_DATE: 'UP_TO_DATE',
  PENDING: 'PENDING',
  DUE_DATE: 'DUE_DATE',
  SOFT_OVERDUE: 'SOFT_OVERDUE',
  OVERDUE: 'OVERDUE',
  OVERDUE_CLOSE_DUE_DATE: 'OVERDUE_CLOSE_DUE_DATE',
  OVERDUE_THRESHOLD: 'OVERDUE_THRESHOLD',
} as const
export type PaymentStatus = (typeof PaymentStatus)[keyof typeof PaymentStatus]

/** The server knows more segments; any other, or none, counts as somebody with loans. */
export const ClientSegment = { NO_ACTIVE_LOANS: 'NO_ACTIVE_LOANS' } as const
export type ClientSegment = (typeof ClientSegment)[keyof typeof ClientSegment]

export const LoanProductV2 = { INTRO: 'INTRO', CUPO: 'CUPO', ZUVERI: 'ZUVERI' } as const
export type LoanProductV2 = (typeof LoanProductV2)[keyof typeof LoanProductV2]

export const LoanState = {
  CURRENT: 'CURRENT',
  OVERDUE: 'OVERDUE',
  PAID: 'PAID',
  CANCELLED_BY_ALLY: 'CANCELLED_BY_ALLY',
  CANCELLED_BY_FRAUD: 'CANCELLED_BY_FRAUD',
} as const
export type LoanState = (typeof LoanState)[keyof typeof LoanState]

export const ACTIVE_LOAN_STATES: readonly LoanState[] = [LoanState.CURRENT, LoanState.OVERDUE]

/** The `evaluationType` of a larger credit, which stands beside the credit line. */
export const ZUVERI_EVALUATION_TYPE = 'FINANCIA'
export const PAGO_EVALUATION_TYPE = 'PAGO'

/** Of the automatic debit's current charge. */
export const DRUO_TRANSACTION_STATUS_VALUE = { PROCESSING: 'PROCESSING' } as const
export type DRUO_TRANSACTION_STATUS_VALUE =
  (typeof DRUO_TRANSACTION_STATUS_VALUE)[keyof typeof DRUO_TRANSACTION_STATUS_VALUE]

export const PRICING_SEGMENT = { CUPO: 'CUPO', INTRO: 'INTRO' } as const
export type PRICING_SEGMENT = (typeof PRICING_SEGMENT)[keyof typeof PRICING_SEGMENT]

/** Where the repayment and the linking of a Nequi wallet were opened from. */
export const EntryPoint = {
  PROFILE: 'PROFILE',
  PAYMENTS: 'PAYMENTS',
  REPAY_NEQUI_CONFIRMATION: 'REPAY_NEQUI_CONFIRMATION',
  CREDITS: 'CREDITS',
  TRANSACTION_DETAILS: 'TRANSACTION_DETAILS',
} as const
export type EntryPoint = (typeof EntryPoint)[keyof typeof EntryPoint]

export const CustomZuveriTreatment = { TREATMENT_24: 'TREATMENT_24', TREATMENT_48: 'TREATMENT_48' } as const
export type CustomZuveriTreatment = (typeof CustomZuveriTreatment)[keyof typeof CustomZuveriTreatment]
