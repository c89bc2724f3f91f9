import { type GqlClient, request } from '@kuvo/data-access-graphql'
import { AuthModuleGql } from './AuthModuleGql'

type Device = { gqlClient: GqlClient; deviceId: string; deviceName: string; platform: string }

export const createUserSecureDevice = ({ gqlClient, deviceId, deviceName, platform }: Device) =>
  request(gqlClient, AuthModuleGql.CREATE_USER_SECURE_DEVICE_MUTATION, {
    variables: { createUserSecureDeviceInput: { deviceId, deviceName, platform } },
    failure: 'Error creating user secure device',
  })
