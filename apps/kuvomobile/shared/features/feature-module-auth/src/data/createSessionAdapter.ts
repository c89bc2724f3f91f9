import { type GqlClient, request } from '@kuvo/data-access-graphql'
import type { AuthenticationType } from '@kuvo/shared-state'
import { AuthModuleGql } from './AuthModuleGql'

type Session = { sessionId: string; deviceModel: string; authType: AuthenticationType }

export async function createSessionAdapter(gqlClient: GqlClient, createSessionInput: Session) {
  const options = { variables: { createSessionInput }, failure: 'create-session-failed' }
  return (await request(gqlClient, AuthModuleGql.CREATE_SESSION_MUTATION, options)).createSession.success
}
