export const CellphoneValidationProcessStatus = {
  PENDING: 'PENDING',
  PROCESSING: 'PROCESSING',
  SUCCESS: 'SUCCESS',
  REJECTED: 'REJECTED',
  STARTED: 'STARTED',
} as const

/** Where a check stands, as its messages name their step. */
export const PhoneValidationStageKey = {
  INPUT: 'PHONE_VALIDATION_INPUT',
  OTP_VERIFICATION: 'OTP_VERIFICATION',
  MAX_ATTEMPTS_REACHED: 'MAX_ATTEMPTS_REACHED',
  RESTRICTED_ENTITY: 'RESTRICTED_ENTITY',
  SUCCESS: 'PHONE_VALIDATION_SUCCESS',
} as const

export const PhoneValidationRejectReason = {
  WRONG_OTP: 'WRONG_OTP',
  CODE_EXPIRED: 'CODE_EXPIRED',
  MAX_ATTEMPTS_REACHED: 'MAX_ATTEMPTS_REACHED',
  RESTRICTED_ENTITY: 'RESTRICTED_ENTITY',
} as const

/** The event that says that one code was refused; another one may be right. */
export const PHONE_VALIDATION_OTP_REJECTED = 'PHONE_VALIDATION_OTP_REJECTED'
