import { removeSessionHeaders, setDefaultHttpHeaders } from '@kuvo/data-access-default-headers'
import type { AuthTokens } from '@kuvo/data-access-identity-provider'
import { getBiometricPreference } from '../biometrics/biometricPreference'
import { deleteSessionTokens, storeSessionTokens } from '../storage/sessionTokens'
import { clearSecureSessionMark } from './clearSecureSessionMark'
import { logoutCleared } from './doLogOut'
import { forgetBiometrics, forgetTokens } from './forgetTokens'
import { changeSession } from './session'

type Opening = {
  userId: string
  kuvoToken: string
  /** Absent for a session that can't be renewed. */
  tokens?: AuthTokens
}

/** A person has proved who they are: their session begins, and what another person left behind goes. */
export async function openSession({ userId, kuvoToken, tokens }: Opening) {
  await logoutCleared()
  changeSession()
  const preference = await getBiometricPreference()
  if (preference && preference.userId !== userId) await forgetBiometrics()
  await (tokens ? storeSessionTokens(tokens) : deleteSessionTokens())
  await clearSecureSessionMark()
  setDefaultHttpHeaders(kuvoToken)
}

/** A login that could not be finished leaves nobody logged in. */
export async function abandonSession() {
  changeSession()
  removeSessionHeaders()
  await forgetTokens()
}
