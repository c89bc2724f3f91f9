export const SecurityVerificationMethod = {
  EMAIL_VERIFICATION: 'EMAIL_VERIFICATION',
  PHONE_VERIFICATION: 'PHONE_VERIFICATION',
  SOFT: 'SOFT',
  HARD: 'HARD',
  BIOMETRIC: 'BIOMETRIC',
} as const
export type SecurityVerificationMethod = keyof typeof SecurityVerificationMethod
