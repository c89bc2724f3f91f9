import { type GqlClient, handleGraphQLErrors } from '@kuvo/data-access-graphql'
import { UserRole } from '@kuvo/shared-state'
import { AuthModuleGql } from '../data/AuthModuleGql'
import type { DataWriter } from '../session/configureAuth'
import type { AppDispatch } from '../types'

type Writers = { setClientData: DataWriter; setProspectData: DataWriter }

/** Loads what the app needs of a person in this role, and gives the function that puts it into the store. */
export async function loadRoleData(gqlClient: GqlClient, role: UserRole) {
  if (role === UserRole.CLIENT_USER) {
    const answer = await gqlClient.query({
      query: AuthModuleGql.GET_CLIENT_INITIAL_INFO,
      fetchPolicy: 'no-cache',
      errorPolicy: 'all',
    })
    const client = handleGraphQLErrors(answer, 'Error loading the client')?.getClient
    return ({ setClientData }: Writers, dispatch: AppDispatch) => client && setClientData(client, dispatch)
  }
  if (role === UserRole.PREAPPROVED_USER) {
    const answer = await gqlClient.query({
      query: AuthModuleGql.GET_PREAPPROVAL_INITIAL_INFO_QUERY,
      fetchPolicy: 'no-cache',
      errorPolicy: 'all',
    })
    const preapproval = handleGraphQLErrors(answer, 'Error loading the pre-approval')?.getPreapproval
    return ({ setProspectData }: Writers, dispatch: AppDispatch) =>
      preapproval && setProspectData(preapproval, dispatch)
  }
  return () => undefined
}
