import { getGqlClientInstance } from '@kuvo/data-access-graphql'
import { AuthenticationType } from '@kuvo/shared-state'
import { useMutation } from '@tanstack/react-query'
import { useDispatch } from 'react-redux'
import { getUserLoginInformation } from '../data/getUserLoginInformation'
import { loginMutation } from '../data/loginMutation'
import { takeIssuedTokens } from '../session/issuedTokens'
import { abandonSession, openSession } from '../session/openSession'
import { logUser } from '../session/rememberedUser'
import { reported } from '../storage/reported'
import type { AppDispatch } from '../types'
import { startUserSession } from './startUserSession'
import { fullPhoneNumber, type UserRecord } from './userRecord'

type Credentials = { accessToken: string; authType: AuthenticationType }

/**
 * Turns the identity provider's access token into a session in which the backend can be used. The caller marks the
 * user as logged in when its own steps are done.
 */
export function useAuthenticateKuvoUser() {
  const dispatch = useDispatch<AppDispatch>()
  return useMutation({ mutationFn: (credentials: Credentials) => authenticate(credentials, dispatch) })
}

async function authenticate({ accessToken, authType }: Credentials, dispatch: AppDispatch) {
  const tokens = takeIssuedTokens(accessToken)
  const login = (await loginMutation({ gqlClient: getGqlClientInstance(), accessToken, isLogin: true }))?.login
  if (!login) throw new Error('Error logging in')

  const { user, kuvoToken } = login
  const session = await openSession({ userId: user.id, kuvoToken, tokens })
  try {
    await dispatch(startUserSession({ userId: user.id, user, role: user.role, authType }))
  } catch (error) {
    await abandonSession(session)
    throw error
  }
  await remember(user, authType)
}

async function remember({ firstName, phoneNumber, document }: UserRecord, authType: AuthenticationType) {
  const hasPassword =
    authType === AuthenticationType.Password ||
    (await reported(
      false,
      async () => (await getUserLoginInformation({ gqlClient: getGqlClientInstance(), ...document })).isPasswordSet,
    ))
  await logUser({
    userName: firstName,
    phoneNumber: fullPhoneNumber(phoneNumber),
    identification: document.nationalIdNumber,
    hasPassword,
  })
}
