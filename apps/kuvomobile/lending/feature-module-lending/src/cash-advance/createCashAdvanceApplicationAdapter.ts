import { type GqlClient, request } from '@kuvo/data-access-graphql'
import { gql } from '@kuvo/shared-bff-util-documents'

export const CREATE_CASH_ADVANCE_APPLICATION_MUTATION = gql(`
  mutation CreateCashAdvanceApplication($input: CreateCashAdvanceApplicationInput!) {
    createCashAdvanceApplication(input: $input) {
      applicationId
    }
  }
`)

interface NewApplication {
  gqlClient: GqlClient
  clientId: string
  idempotencyKey: string
}

export const createCashAdvanceApplicationAdapter = ({ gqlClient, clientId, idempotencyKey }: NewApplication) =>
  request(gqlClient, CREATE_CASH_ADVANCE_APPLICATION_MUTATION, {
    variables: { input: { clientId } },
    failure: 'Error creating cash advance application',
    idempotencyKey,
  })
