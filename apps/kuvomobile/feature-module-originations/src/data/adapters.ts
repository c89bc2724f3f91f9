/*
 * Binds the module's GraphQL operations to a client that the caller passes in, each with its own
 * message for a failed request.
 */
import { type GqlClient, request } from '@kuvo/data-access-graphql'
import { CREATE_APPLICATION_MUTATION, GET_APPLICATION_SCREEN_QUERY } from './documents'

/** Somebody who has one under way gets that one again. */
export const CreateApplicationMutation = ({ gqlClient }: { gqlClient: GqlClient }) =>
  request(gqlClient, CREATE_APPLICATION_MUTATION, { failure: 'Error creating application' })

interface Application {
  gqlClient: GqlClient
  applicationId: string
  token: string
}

/**
 * The id and the token travel together in one `input` object, the shape the query declares.
 */
export const getApplicationScreen = ({ gqlClient, applicationId, token }: Application) =>
  request(gqlClient, GET_APPLICATION_SCREEN_QUERY, {
    variables: { input: { applicationId, token } },
    failure: 'Error getting application screen',
  })
