import { gql } from '@kuvo/shared-bff-util-documents'

export const GET_ORIGINATIONS_INSTALLMENTS_QUERY = gql(`
  query GetOriginationsInstallments($input: GetOriginationsInstallmentsInput!) {
    getOriginationsInstallments(input: $input) {
      installments {
        label
        value
      }
    }
  }
`)

export const ACCEPT_PRIVACY_POLICY_MUTATION = gql(`
  mutation AcceptPrivacyPolicy($input: PrivacyPolicyAcceptanceInput!) {
    acceptPrivacyPolicy(input: $input) {
      success
    }
  }
`)

export const CONFIRM_NATIONAL_IDENTIFICATION_EXPEDITION_MUTATION = gql(`
  mutation ConfirmNationalIdentificationExpedition($input: ConfirmNationalIdentificationExpeditionInput!) {
    confirmNationalIdentificationExpedition(input: $input) {
      success
    }
  }
`)

export const DECLINE_PREAPPROVAL_MUTATION = gql(`
  mutation DeclinePreapproval($input: DeclinePreapprovalInput!) {
    declinePreapproval(input: $input) {
      success
    }
  }
`)

export const UPDATE_DEVICE_INFORMATION_MUTATION = gql(`
  mutation UpdateDeviceInformation($input: DeviceInformationUpdateInput!) {
    updateDeviceInformation(input: $input) {
      success
    }
  }
`)

export const UPDATE_PERSONAL_INFORMATION_MUTATION = gql(`
  mutation UpdatePersonalInformation($input: UpdatePersonalInformationInput!) {
    updatePersonalInformation(input: $input) {
      success
    }
  }
`)

export const UPDATE_PREAPPROVAL_SURVEY_MUTATION = gql(`
  mutation UpdatePreapprovalSurvey($input: UpdatePreapprovalSurveyInput!) {
    updatePreapprovalSurvey(input: $input) {
      success
    }
  }
`)

export const VALIDATE_BASIC_IDENTITY_MUTATION = gql(`
  mutation ValidateBasicIdentity($input: BasicIdentityValidationInput!) {
    validateBasicIdentity(input: $input) {
      success
    }
  }
`)
