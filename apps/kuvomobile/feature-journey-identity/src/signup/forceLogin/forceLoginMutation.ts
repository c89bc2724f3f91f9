import { type GqlClient, orNothing, request } from '@kuvo/data-access-graphql'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { getErrorMessage } from '@kuvo/utils'
import { ACCOUNT_CREATION_ERRORS } from '../../analytics'
import { IdentityModuleGql } from '../../data/IdentityModuleGql'

type ForceLogin = { gqlClient: GqlClient; journeyId: string; ephemeralSecret: string }

/** The product token for a finished sign-up's secret, or nothing: what went wrong is reported here. */
export async function forceLoginMutation({ gqlClient, journeyId, ephemeralSecret }: ForceLogin) {
  try {
    const data = await request(gqlClient, IdentityModuleGql.GET_KUVO_TOKEN_FROM_SECRET_MUTATION, {
      variables: { kuvoTokenFromSecretInput: { secret: ephemeralSecret, journeyId } },
      failure: 'Error getting the token of a new account',
      partial: true,
    }).catch(orNothing)
    const kuvoToken = data?.getKuvoTokenFromSecret?.kuvoToken
    if (kuvoToken) return { kuvoToken }
    console.error('Failed to retrieve Kuvo token from secret')
    AppSessionMonitor.track(`${ACCOUNT_CREATION_ERRORS.FORCE_LOGIN}: failed to retrieve Kuvo token from secret`)
  } catch (error) {
    console.error('Failed to get Kuvo token from secret token', getErrorMessage(error))
    AppSessionMonitor.track(`${ACCOUNT_CREATION_ERRORS.FORCE_LOGIN} ${getErrorMessage(error)}`)
  }
}
