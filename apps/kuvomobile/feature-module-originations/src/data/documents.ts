/*
 * Holds the GraphQL texts that the adapters send: a mutation without variables that answers with a
 * token and an id, and a query with one required input.
 */
import { gql } from '@kuvo/shared-bff-util-documents'

export const CREATE_APPLICATION_MUTATION = gql(`
  mutation CreateApplication {
    createApplication {
      kuvoToken
      applicationId
    }
  }
`)

export const GET_APPLICATION_SCREEN_QUERY = gql(`
  query GetApplicationScreen($input: GetApplicationScreenInput!) {
    getApplicationScreen(input: $input) {
      id
      status
      journey {
        currentScreen
        stageName
        currentStep
        lastEvent
        lastEventTimestamp
      }
      loan {
        amount
        type
      }
    }
  }
`)
