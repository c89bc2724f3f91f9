export const BiometricType = { FACE: 'face', TOUCH: 'touch', IRIS: 'iris', NONE: 'none' } as const
export type BiometricType = (typeof BiometricType)[keyof typeof BiometricType]

export const BiometricStatus = {
  NONE: 'none',
  AVAILABLE: 'available',
  NOT_ENROLLED: 'not-enrolled',
  NOT_SUPPORTED: 'not-supported',
  PERMISSION_DENIED: 'permission-denied',
} as const
export type BiometricStatus = (typeof BiometricStatus)[keyof typeof BiometricStatus]

export const BiometricErrorCode = {
  DISABLED_BY_FEATURE_TOGGLE: 'DISABLED_BY_FEATURE_TOGGLE',
  NOT_AVAILABLE: 'NOT_AVAILABLE',
  NOT_ENROLLED: 'NOT_ENROLLED',
  USER_CANCEL: 'USER_CANCEL',
  SYSTEM_CANCEL: 'SYSTEM_CANCEL',
  AUTHENTICATION_FAILED: 'AUTHENTICATION_FAILED',
  LOCKOUT: 'LOCKOUT',
  PERMISSION_DENIED: 'PERMISSION_DENIED',
  SECURE_STORAGE_ERROR: 'SECURE_STORAGE_ERROR',
  UNKNOWN_ERROR: 'UNKNOWN_ERROR',
} as const
export type BiometricErrorCode = keyof typeof BiometricErrorCode
