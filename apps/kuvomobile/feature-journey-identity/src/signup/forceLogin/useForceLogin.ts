import { registerAttributionOnce } from '@kuvo/data-access-attribution'
import { useApolloClient } from '@kuvo/data-access-graphql'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { type AppDispatch, AuthModuleUtils, loginWithKuvoToken } from '@kuvo/feature-module-auth'
import { useDispatch } from 'react-redux'
import { ACCOUNT_CREATION_EVENTS } from '../../analytics'
import { forceLoginMutation } from './forceLoginMutation'

/** Opens the new account, so it stays in memory: no storage and no log ever sees it. */
let journeySecret = ''

/** Logs somebody in who has just signed up, without asking for anything. */
export function useForceLogin() {
  const gqlClient = useApolloClient()
  const dispatch = useDispatch<AppDispatch>()

  return {
    async setForceEphemeralSecret(secret: string) {
      journeySecret = secret
    },
    /** Fails when the secret isn't worth a token; the caller marks the user as logged in. */
    async doForceLogin(journeyId: string) {
      AppSessionMonitor.track(ACCOUNT_CREATION_EVENTS.FORCE_LOGIN)
      const login = await forceLoginMutation({ gqlClient, journeyId, ephemeralSecret: journeySecret })
      journeySecret = ''
      if (!login) throw new Error('No token for the new account')
      await dispatch(loginWithKuvoToken(login.kuvoToken))
      // Marketing must not hold up a login, or fail it.
      registerAttributionOnce(gqlClient).catch((error) =>
        AuthModuleUtils.logException(error, 'Registering the attribution'),
      )
    },
  }
}
