/** The `flow` property. The name is spelt as the tracking plan has it. */
export const FlOW_INFO = {
  REGISTER: 'register',
  LOGIN: 'login',
  NATIONAL_ID_LOGIN: 'national_id_login',
  APP_ACCOUNT_BLOCKED: 'app_account_blocked',
  PASSWORD_RECOVERY_WITH_UNVERIFIED_EMAIL: 'password_recovery_with_unverified_email',
  PASSWORD_RECOVERY_WITH_VERIFIED_EMAIL: 'password_recovery_with_verified_email',
  PASSWORD_RECOVERY_VIA_WHATSAPP: 'password_recovery_via_whatsapp',
} as const

/** Who gets a one-time code (`method`) and how (`otpMethod`). */
export const OTP_METHOD = { WHATSAPP: 'whatsApp', EMAIL: 'email', CELLPHONE: 'cellphone' } as const

export const ACCOUNT_CREATION_AMPLI_TOGGLE = { ON: 'account_creation_on', OFF: 'account_creation_off' } as const
