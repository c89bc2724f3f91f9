import { type GqlClient, request } from '@kuvo/data-access-graphql'
import { AuthModuleGql } from '@kuvo/feature-module-auth'

/** True once the phone is the secure device of whoever is logged in; rejects until then. */
export async function IsDeviceEnrolledForCurrentUser({
  gqlClient,
  deviceId,
}: {
  gqlClient: GqlClient
  deviceId: string
}): Promise<true> {
  const data = await request(gqlClient, AuthModuleGql.IS_DEVICE_ENROLLED_FOR_CURRENT_USER_QUERY, {
    variables: { deviceId },
    failure: 'Error checking device enrollment',
  })
  if (!data.isDeviceEnrolledForCurrentUser) throw new Error('Device not enrolled')
  return true
}
