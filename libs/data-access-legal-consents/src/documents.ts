/*
 * Holds the GraphQL texts for registering consents and reading them back; `RegisterLegalConsents`
 * throws unless the mutation's `success` is true.
 */
import { gql } from '@kuvo/shared-bff-util-documents'

export const REGISTER_LEGAL_CONSENTS_MUTATION = gql(`
  mutation RegisterLegalConsents($input: RegisterLegalConsentsInput!) {
    registerLegalConsents(registerLegalConsentsInput: $input) {
      success
    }
  }
`)

export const GET_LEGAL_CONSENTS_QUERY = gql(`
  query GetLegalConsents {
    getLegalConsents {
      legalConsents {
        acceptedAt
        legalEntity
        type
      }
    }
  }
`)
