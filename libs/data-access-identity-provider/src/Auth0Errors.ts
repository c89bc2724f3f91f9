/** Texts of the identity provider's failures; each stands in the failure's code or in its message. */
export const Auth0Errors = {
  RETRY_EXCEEDED: 'RETRY_EXCEEDED',
  NETWORK_FAILED: 'Network request failed',
  MAX_OTP_ATTEMPTS_REACHED: 'maximum number of attempts',
  UNEXPECT_SMS: 'Unexpected response while calling the SMS gateway: 502',
  WRONG_OTP_PHONE_CODE: 'Wrong phone number or verification code',
  WRONG_OTP_EMAIL_CODE: 'Wrong email or verification code.',
  ACCOUNT_BLOCKED: 'too_many_attempts',
  TIMEOUT: 'Timeout',
  CELLPHONE_NOT_REGISTERED: 'Public signup is disabled',
  TOO_MANY_REQUESTS: 'too_many_requests',
  INVALID_INFORMATION: 'Wrong email or password',
  PASSWORD_LEAKED: 'password_leaked',
} as const

export type Auth0Failure = keyof typeof Auth0Errors

/** Which of the known failures this is; nothing for an unknown one. */
export function failureOf(error: unknown): Auth0Failure | undefined {
  const { code = '', message = String(error) } = (error ?? {}) as { code?: string; message?: string }
  const names = Object.keys(Auth0Errors) as Auth0Failure[]
  return names.find((name) => code === Auth0Errors[name] || message.includes(Auth0Errors[name]))
}
