import { type GqlClient, handleGraphQLErrors } from '@kuvo/data-access-graphql'
import { GetUserRoleDocument } from '@kuvo/shared-bff-util-documents'
import { AuthModuleGql } from '../data/AuthModuleGql'

const fromServer = { fetchPolicy: 'no-cache', errorPolicy: 'all' } as const

/** The record of whoever the product token in force belongs to. */
export async function loadUser(gqlClient: GqlClient) {
  const answer = await gqlClient.query({ query: AuthModuleGql.GET_LEAD_QUERY, ...fromServer })
  const user = handleGraphQLErrors(answer, 'Error loading the user')?.me
  if (!user) throw new Error('Error loading the user')
  return user
}

export async function loadRole(gqlClient: GqlClient) {
  const answer = await gqlClient.query({ query: GetUserRoleDocument, ...fromServer })
  const role = handleGraphQLErrors(answer, 'Error loading the role')?.getUserRole.role
  if (!role) throw new Error('Error loading the role')
  return role
}
