import { GetAccountCardsDocument, gql } from '@kuvo/shared-bff-util-documents'

const GET_ACCOUNT_PROCESS_VALIDATION_STEPS = gql(`
  query getAccountProcessValidationSteps($input: GetAccountProcessValidationStepsInput!) {
    getAccountProcessValidationSteps(input: $input) {
      steps {
        type
        description
      }
    }
  }
`)

const GET_CARD_CREATION_OPTIONS = gql(`
  query getCardCreationOptions($input: GetCardCreationOptionsInput!) {
    getCardCreationOptions(input: $input) {
      cards {
        id
        icon
        name
        description
        fee
        type
      }
      note
    }
  }
`)

const GET_CARD_DETAILS = gql(`
  query getCardDetails($input: GetCardDetailsInput!) {
    getCardDetails(input: $input) {
      cardId
      cardLastFour
      cardBrand
      cardProductType
      cardStatus
      cardType
      providerCardId
      shipment {
        id
        status
      }
    }
  }
`)

const GET_CLIENT_INFORMATION_ADDRESS = gql(`
  query getClientInformationAddress($input: GetAccountInput!) {
    getAccount(getAccountInput: $input) {
      client {
        address {
          googlePlaceApiId
          formattedAddress
          department
          municipality
          neighborhood
          street {
            principal
            secondary
            additionalInformation
          }
        }
      }
    }
  }
`)

const GET_SENSITIVE_CARD_OPERATION_IFRAME_URL = gql(`
  query getSensitiveCardOperationIframeUrl($input: GetSensitiveCardDataIframeUrlInput!) {
    getSensitiveCardOperationIframeUrl(input: $input) {
      iframeUrl
    }
  }
`)

const LIST_DEPARTMENTS = gql(`
  query listCardCreationDepartments {
    listDepartments {
      departments {
        id
        name
      }
    }
  }
`)

const CREATE_CARD = gql(`
  mutation createCard($input: CreateCardInput!) {
    createCard(createCardInput: $input) {
      cardId
    }
  }
`)

const UPDATE_CARD_STATUS = gql(`
  mutation updateCardStatus($input: UpdateCardStatusInput!) {
    updateCardStatus(input: $input) {
      accepted
      message
      title
    }
  }
`)

export const GqlOperations = {
  query: {
    GET_ACCOUNT_PROCESS_VALIDATION_STEPS,
    GET_CARD_CREATION_OPTIONS,
    GET_CARD_DETAILS,
    GET_CLIENT_INFORMATION_ADDRESS,
    GET_SENSITIVE_CARD_OPERATION_IFRAME_URL,
    GET_USER_ACCOUNT_CARDS: GetAccountCardsDocument,
    LIST_DEPARTMENTS,
  },
  mutation: { CREATE_CARD, UPDATE_CARD_STATUS },
}
