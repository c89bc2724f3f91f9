/*
 * Holds the mutation that registers an installation with the backend and asks back only whether it
 * succeeded.
 */
import { gql } from '@kuvo/shared-bff-util-documents'

export const CREATE_APPSFLYER_SESSION_MUTATION = gql(`
  mutation RegisterAppsflyerSession($registerAppsflyerSessionInput: RegisterAppsflyerSessionInput!) {
    registerAppsflyerSession(registerAppsflyerSessionInput: $registerAppsflyerSessionInput) {
      success
    }
  }
`)
