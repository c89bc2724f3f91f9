import { type GqlClient, handleGraphQLErrors } from '@kuvo/data-access-graphql'
import { AuthModuleGql } from './AuthModuleGql'

export async function getUserSecureDevice({ gqlClient }: { gqlClient: GqlClient }) {
  const answer = await gqlClient.query({
    query: AuthModuleGql.GET_USER_SECURE_DEVICE_QUERY,
    errorPolicy: 'all',
    fetchPolicy: 'no-cache',
  })
  return handleGraphQLErrors(answer, 'Error fetching user secure device')
}
