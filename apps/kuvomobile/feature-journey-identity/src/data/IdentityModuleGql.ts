import { GET_LEGAL_CONSENTS_QUERY, REGISTER_LEGAL_CONSENTS_MUTATION } from '@kuvo/data-access-legal-consents'
import { gql } from '@kuvo/shared-bff-util-documents'

/** The operations of this journey, word for word as the server knows them. */
export const IdentityModuleGql = {
  CREATE_USER_MUTATION: gql(`
  mutation CreateUser($createUserInput: CreateUserInput!) {
    createUser(createUserInput: $createUserInput) {
      received
    }
  }
`),
  SEND_EMAIL_OTP_FOR_ACCOUNT_CREATION_JOURNEY_MUTATION: gql(`
  mutation SendEmailOTPForAccountCreationJourney($sendEmailOTPForAccountCreationInput: SendEmailOTPForAccountCreationJourneyInput!) {
    sendEmailOTPForAccountCreationJourney(sendEmailOTPForAccountCreationInput: $sendEmailOTPForAccountCreationInput) {
      received
    }
  }
`),
  SEND_PHONE_OTP_FOR_ACCOUNT_CREATION_JOURNEY_MUTATION: gql(`
  mutation SendPhoneOTPForAccountCreationJourney($sendPhoneOTPForAccountCreationInput: SendPhoneOTPForAccountCreationJourneyInput!) {
    sendPhoneOTPForAccountCreationJourney(sendPhoneOTPForAccountCreationInput: $sendPhoneOTPForAccountCreationInput) {
      received
    }
  }
`),
  VALIDATE_EMAIL_OTP_FOR_ACCOUNT_CREATION_MUTATION: gql(`
  mutation ValidateEmailOtpForAccountCreation($validateEmailOTPForAccountCreationInput: ValidateEmailOtpForAccountCreationInput!) {
    validateEmailOtpForAccountCreation(validateEmailOTPForAccountCreationInput: $validateEmailOTPForAccountCreationInput) {
      received
    }
  }
`),
  VALIDATE_PHONE_OTP_FOR_ACCOUNT_CREATION_MUTATION: gql(`
  mutation ValidatePhoneOtpForAccountCreation($validatePhoneOTPForAccountCreationInput: ValidatePhoneOtpForAccountCreationInput!) {
    validatePhoneOtpForAccountCreation(validatePhoneOTPForAccountCreationInput: $validatePhoneOTPForAccountCreationInput) {
      received
    }
  }
`),
  REGISTER_LEGAL_CONSENTS_MUTATION,
  START_ACCOUNT_CREATION_JOURNEY_MUTATION: gql(`
  mutation StartAccountCreationJourney($startAccountCreationJourneyInput: StartAccountCreationJourneyInput!) {
    startAccountCreationJourney(startAccountCreationJourneyInput: $startAccountCreationJourneyInput) {
      journeyId
      secret
    }
  }
`),
  GET_ACCOUNT_CREATION_JOURNEY_SCREEN_QUERY: gql(`
  query GetAccountCreationJourneyScreen($journeyId: String!) {
    getAccountCreationJourneyScreen(getAccountCreationJourneyScreenInput: { journeyId: $journeyId }) {
      screen
      status
      recipient
      hashedSecret
      updatedAt
    }
  }
`),
  GET_PHONE_BY_NATIONAL_ID_QUERY: gql(`
  query GetPhoneByNationalId($nationalIdType: String!, $nationalIdNumber: String!) {
    getPhoneByNationalId(getPhoneByNationalIdInput: { nationalIdType: $nationalIdType, nationalIdNumber: $nationalIdNumber }) {
      authTag
      iv
      phoneNumber
    }
  }
`),
  GET_LEGAL_CONSENTS_QUERY,
  GET_KUVO_TOKEN_FROM_SECRET_MUTATION: gql(`
  mutation GetKuvoTokenFromSecret($kuvoTokenFromSecretInput: KuvoTokenFromSecretInput!) {
    getKuvoTokenFromSecret(kuvoTokenFromSecretInput: $kuvoTokenFromSecretInput) {
      kuvoToken
    }
  }
`),
}
