/** What went wrong, in the `error` property of events and of the error screens’ `ampliParams`. */
export const AuthAmplitudeErrors = {
  LOGIN_PROBLEM_IDENTIFIED: 'otp_login_problem_identified',
  ATTEMPTS_LIMIT_EXCEEDED: 'otp_attempts_limit_exceeded',
  INTERNET_CONNECTION: 'internet_connection',
  CELLPHONE_NOT_KUVO_CLIENT: 'cellphone_not_kuvo_client',
  MANY_OTP_ENTRY_ATTEMPTS_IDENTIFIED: 'many_otp_entry_attempts_identified',
  INVALID_OTP: 'invalid_otp',
  AUTH0_TOO_MANY_REQUEST: 'auth0_too_many_request',
  IS_ACCOUNT_BLOCKED: 'is_account_blocked',
  IS_NETWORK_FAILED: 'is_network_failed',
  INVALID_INFORMATION: 'invalid_information',
  PASSWORD_RESET_EMAIL_ERROR: 'password_reset_email_error',
  PASSWORD_DO_NOT_MATCH: 'password_do_not_match',
  PASSWORD_LEAKED: 'password_leaked',
} as const
