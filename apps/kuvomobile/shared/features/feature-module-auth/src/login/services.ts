import { Auth0Errors, AuthService, type AuthTokens, failureOf } from '@kuvo/data-access-identity-provider'
import { Envs, Installation, listOf } from '@kuvo/util-environment'
import { maskCellphone } from '@kuvo/util-text-format'
import { getErrorMessage } from '@kuvo/utils'
import { AUTH_EVENTS } from '../events/AUTH_EVENTS'
import { logEvent, logException } from '../events/log'
import { reportable } from '../events/reportable'
import { revoke } from '../session/forgetTokens'
import { keepIssuedTokens } from '../session/issuedTokens'
import { currentSession } from '../session/session'

const client = () => ({ clientId: Envs.LOGIN_AUTH0_CLIENT_ID_CO, domain: Envs.AUTH0_DOMAIN_CO })

/** Phone numbers to which no code is sent. */
export const FAKE_ACCOUNTS = new Set(listOf(Installation.FAKE_ACCOUNTS))

/** Asks the identity provider to send a one-time code. */
export async function startLoginPasswordLess({ recipient }: { recipient: string }) {
  // Enough to tell two people apart in the logs, too little to call one.
  const request = { recipient: maskCellphone(recipient) }
  void logEvent(AUTH_EVENTS.START_SENDING_OTP, request)
  if (FAKE_ACCOUNTS.has(recipient)) return { error: false as const }
  try {
    await AuthService.startPasswordLessWithCellphone({ ...client(), phoneNumber: recipient })
    return { error: false as const }
  } catch (error) {
    void logException(error, `Error sending the OTP ${JSON.stringify(request)}`)
    void logEvent(AUTH_EVENTS.ERROR_SENDING_OTP, { ...request, error: String(error) })
    return {
      error: true as const,
      cellphoneNotRegistered: String(error).includes(Auth0Errors.CELLPHONE_NOT_REGISTERED),
      description: getErrorMessage(error),
    }
  }
}

type OtpLogin = { useCellphone: true; recipient: string; code: string }

/** Checks a one-time code. */
export const loginWithOtp = ({ recipient, code }: OtpLogin) =>
  login(
    () => AuthService.loginWithCellphone({ ...client(), phoneNumber: recipient, code }),
    AUTH_EVENTS.START_NATIONAL_ID_LOGIN_WITH_OTP,
    AUTH_EVENTS.ERROR_VALIDATING_OTP_NATIONAL_ID_LOGIN,
  )

/** Checks a password. */
export async function loginWithPassword(nationalIdNumber: string, password: string) {
  const result = await login(
    () => AuthService.loginWithPassword({ ...client(), username: nationalIdNumber, password }),
    AUTH_EVENTS.START_LOGIN_WITH_PASSWORD,
    AUTH_EVENTS.ERROR_VALIDATING_PASSWORD,
  )
  if (!result.error) void logEvent(AUTH_EVENTS.LOGIN_WITH_PASSWORD_SUCCESS, {})
  return result
}

/** Both logins give the provider's tokens, or say what was wrong: `failure` names it where it is a known one. */
async function login(check: () => Promise<AuthTokens>, startEvent: string, errorEvent: string) {
  void logEvent(startEvent, {})
  const session = currentSession()
  try {
    const tokens = await check()
    if (session === currentSession()) keepIssuedTokens(tokens)
    // Nobody waits for them any more.
    else revoke(tokens)
    return { ...tokens, error: false as const }
  } catch (error) {
    const { message, code, status } = reportable(error)
    void logEvent(errorEvent, { description: message, code })
    return {
      accessToken: undefined,
      refreshToken: undefined,
      error: true as const,
      description: message,
      code,
      status,
      failure: failureOf(error),
    }
  }
}
