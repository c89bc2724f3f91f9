import { type GqlClient, handleGraphQLErrors } from '@kuvo/data-access-graphql'
import { AuthModuleGql } from '@kuvo/feature-module-auth'

/** True once the phone is the secure device of whoever is logged in; rejects until then. */
export async function IsDeviceEnrolledForCurrentUser({
  gqlClient,
  deviceId,
}: {
  gqlClient: GqlClient
  deviceId: string
}): Promise<true> {
  const answer = await gqlClient.query({
    query: AuthModuleGql.IS_DEVICE_ENROLLED_FOR_CURRENT_USER_QUERY,
    variables: { deviceId },
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  })
  const data = handleGraphQLErrors(answer, 'Error checking device enrollment')
  if (!data?.isDeviceEnrolledForCurrentUser) throw new Error('Device not enrolled')
  return true
}
