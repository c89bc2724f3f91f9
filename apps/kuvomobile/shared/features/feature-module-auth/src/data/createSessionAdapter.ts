import { type GqlClient, handleGraphQLErrors } from '@kuvo/data-access-graphql'
import type { AuthenticationType } from '@kuvo/shared-state'
import { AuthModuleGql } from './AuthModuleGql'

type Session = { sessionId: string; deviceModel: string; authType: AuthenticationType }

export async function createSessionAdapter(gqlClient: GqlClient, createSessionInput: Session) {
  const answer = await gqlClient.mutate({
    mutation: AuthModuleGql.CREATE_SESSION_MUTATION,
    variables: { createSessionInput },
    errorPolicy: 'all',
  })
  return handleGraphQLErrors(answer, 'create-session-failed')?.createSession.success
}
