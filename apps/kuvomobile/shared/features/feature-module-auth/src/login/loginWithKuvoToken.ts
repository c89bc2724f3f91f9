import { readTokenClaims } from '@kuvo/data-access-identity-provider'
import { AuthenticationType } from '@kuvo/shared-state'
import { abandonSession } from '../session/closeLogin'
import { openSession } from '../session/openSession'
import type { AppDispatch } from '../types'
import { startUserSession } from './startUserSession'

/**
 * Logs a person in who has a product token but no login at the identity provider, as after a sign-up. The session can't
 * be renewed: it ends with its token. The caller marks the user as logged in.
 */
export const loginWithKuvoToken = (kuvoToken: string) => async (dispatch: AppDispatch) => {
  const userId = String(readTokenClaims(kuvoToken)?.sub ?? '')
  const session = await openSession({ userId, kuvoToken })
  try {
    await dispatch(startUserSession({ userId, authType: AuthenticationType.AccountCreation }))
  } catch (error) {
    await dispatch(abandonSession(session))
    throw error
  }
}
