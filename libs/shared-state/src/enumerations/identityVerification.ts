export const IdType = {
  CEDULA_AMARILLA: 'cedula-amarilla',
  CEDULA_DIGITAL: 'cedula-digital',
} as const
export type IdType = (typeof IdType)[keyof typeof IdType]

export const IdentityVerificationOriginSAS = {
  ORIGINATION: 'ORIGINATION',
  ONBOARDING: 'ONBOARDING',
  ENROLL_SECURE_DEVICE: 'ENROLL_SECURE_DEVICE',
} as const
export type IdentityVerificationOriginSAS =
  (typeof IdentityVerificationOriginSAS)[keyof typeof IdentityVerificationOriginSAS]

export const IdentityVerificationOriginCF = {
  DEPOSITS_ACCOUNT_ONBOARDING: 'DEPOSITS_ACCOUNT_ONBOARDING',
  DEPOSITS_ACCOUNT_SETTINGS_TRANSACTIONAL_LIMITS: 'DEPOSITS_ACCOUNT_SETTINGS_TRANSACTIONAL_LIMITS',
  DEPOSITS_CARDS_MANAGEMENT: 'DEPOSITS_CARDS_MANAGEMENT',
  DEPOSITS_ACCOUNT_STATUS_CHANGE: 'DEPOSITS_ACCOUNT_STATUS_CHANGE',
  DEPOSITS_TRANSACTIONS_CORE_CASH_OUT: 'DEPOSITS_TRANSACTIONS_CORE_CASH_OUT',
  DEPOSITS_TRANSACTIONS_BRE_B_CASH_OUT: 'DEPOSITS_TRANSACTIONS_BRE_B_CASH_OUT',
  DEPOSITS_TRANSACTIONS_CORE_PSE_PAYMENT_OUT: 'DEPOSITS_TRANSACTIONS_CORE_PSE_PAYMENT_OUT',
} as const
export type IdentityVerificationOriginCF =
  (typeof IdentityVerificationOriginCF)[keyof typeof IdentityVerificationOriginCF]

export const IdentityVerificationType = {
  HARD: 'HARD',
  SOFT: 'SOFT',
  HIGH_SCRUTINY: 'HIGH_SCRUTINY',
} as const
export type IdentityVerificationType = (typeof IdentityVerificationType)[keyof typeof IdentityVerificationType]

export const IdentityVerificationProvider = {
  VERIFF: 'VERIFF',
  KUVO: 'KUVO',
} as const
export type IdentityVerificationProvider =
  (typeof IdentityVerificationProvider)[keyof typeof IdentityVerificationProvider]

export const IdentityVerificationResult = {
  APPROVED: 'APPROVED',
  REJECTED: 'REJECTED',
  ABANDONED: 'ABANDONED',
} as const
export type IdentityVerificationResult = (typeof IdentityVerificationResult)[keyof typeof IdentityVerificationResult]
