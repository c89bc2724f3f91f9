import { setDefaultHttpHeaders } from '@kuvo/data-access-default-headers'
import type { AuthTokens } from '@kuvo/data-access-identity-provider'
import { getBiometricPreference } from '../biometrics/biometricPreference'
import { deleteSessionTokens, storeSessionTokens } from '../storage/sessionTokens'
import { allCleared } from './clearing'
import { clearSecureSessionMark } from './clearSecureSessionMark'
import { forgetBiometrics } from './forgetTokens'
import { assertCurrent, changeSession, currentSession, noteOpened } from './session'

type Opening = {
  userId: string
  kuvoToken: string
  /** Absent for a session that can't be renewed. */
  tokens?: AuthTokens
}

/** A person has proved who they are: their session begins, and what another person left behind goes. Gives its number. */
export async function openSession({ userId, kuvoToken, tokens }: Opening) {
  const asked = currentSession()
  await allCleared()
  assertCurrent(asked)
  const session = changeSession()
  const preference = await getBiometricPreference()
  if (preference && preference.userId !== userId) await forgetBiometrics()
  assertCurrent(session)
  noteOpened()
  await (tokens ? storeSessionTokens(tokens) : deleteSessionTokens())
  await clearSecureSessionMark()
  assertCurrent(session)
  setDefaultHttpHeaders(kuvoToken)
  return session
}
