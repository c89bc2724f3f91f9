import { type GqlClient, request } from '@kuvo/data-access-graphql'
import { AuthModuleGql } from './AuthModuleGql'

export const getUserSecureDevice = ({ gqlClient }: { gqlClient: GqlClient }) =>
  request(gqlClient, AuthModuleGql.GET_USER_SECURE_DEVICE_QUERY, { failure: 'Error fetching user secure device' })
