/** How a verification begins, depending on who has it made. */
export const IdentityVerificationStartStrategy = {
  /** The server has it already. */
  RESUME: 'RESUME',
  /** The server may have it already. */
  RESUME_WITH_CREATE_FALLBACK: 'RESUME_WITH_CREATE_FALLBACK',
  CREATE: 'CREATE',
} as const
export type IdentityVerificationStartStrategy =
  (typeof IdentityVerificationStartStrategy)[keyof typeof IdentityVerificationStartStrategy]
