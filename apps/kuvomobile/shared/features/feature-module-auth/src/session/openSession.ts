import { removeSessionHeaders, setDefaultHttpHeaders } from '@kuvo/data-access-default-headers'
import type { AuthTokens } from '@kuvo/data-access-identity-provider'
import { getBiometricPreference } from '../biometrics/biometricPreference'
import { deleteSessionTokens, storeSessionTokens } from '../storage/sessionTokens'
import { clearSecureSessionMark } from './clearSecureSessionMark'
import { logoutCleared } from './doLogOut'
import { forgetBiometrics, forgetTokens } from './forgetTokens'
import { readFlagsFor } from './readFlagsFor'
import { assertCurrent, changeSession, currentSession } from './session'

type Opening = {
  userId: string
  kuvoToken: string
  /** Absent for a session that can't be renewed. */
  tokens?: AuthTokens
}

/** A person has proved who they are: their session begins, and what another person left behind goes. Gives its number. */
export async function openSession({ userId, kuvoToken, tokens }: Opening) {
  await logoutCleared()
  const session = changeSession()
  const preference = await getBiometricPreference()
  if (preference && preference.userId !== userId) await forgetBiometrics()
  assertCurrent(session)
  await (tokens ? storeSessionTokens(tokens) : deleteSessionTokens())
  await clearSecureSessionMark()
  assertCurrent(session)
  setDefaultHttpHeaders(kuvoToken)
  return session
}

/** A login that could not be finished leaves nobody logged in, unless somebody else is by now. */
export async function abandonSession(session: number) {
  if (session !== currentSession()) return
  changeSession()
  removeSessionHeaders()
  void readFlagsFor(undefined)
  await forgetTokens()
}
