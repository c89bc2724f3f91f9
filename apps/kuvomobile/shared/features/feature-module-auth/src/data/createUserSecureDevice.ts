import { type GqlClient, handleGraphQLErrors } from '@kuvo/data-access-graphql'
import { AuthModuleGql } from './AuthModuleGql'

type Device = { gqlClient: GqlClient; deviceId: string; deviceName: string; platform: string }

export async function createUserSecureDevice({ gqlClient, deviceId, deviceName, platform }: Device) {
  const answer = await gqlClient.mutate({
    mutation: AuthModuleGql.CREATE_USER_SECURE_DEVICE_MUTATION,
    variables: { createUserSecureDeviceInput: { deviceId, deviceName, platform } },
    errorPolicy: 'all',
  })
  return handleGraphQLErrors(answer, 'Error creating user secure device')
}
