import { GetTransactionDetailDocument as GET_TRANSACTION_DETAIL, gql } from '@kuvo/shared-bff-util-documents'

const GET_POCKET = gql(`
  query getPocket($input: GetAccountV2Input!) {
    getAccountV2(input: $input) {
      account {
        __typename
        ...PocketFields
      }
    }
  }
`)

const GET_POCKETS_AVAILABILITY = gql(`
  query getPocketsAvailability($input: GetPocketsAvailabilityInput!) {
    getPocketsAvailability(input: $input) {
      slots
      message
      interestRate
    }
  }
`)

const LIST_POCKET_CATEGORIES = gql(`
  query ListPocketCategories {
    listPocketCategories {
      categories {
        value
        label
        icon
      }
    }
  }
`)

const CREATE_POCKET = gql(`
  mutation createPocket($input: CreatePocketInput!) {
    createPocket(input: $input) {
      accountId
      success
      message
    }
  }
`)

const CREATE_SELF_TRANSFER = gql(`
  mutation createSelfTransfer($input: DepositsCreateInternalTransferInput!) {
    createSelfTransfer(input: $input) {
      success
      message
      transactionId
    }
  }
`)

const DELETE_POCKET = gql(`
  mutation deletePocket($input: DeletePocketInput!) {
    deletePocket(input: $input) {
      accountId
      success
      message
    }
  }
`)

const UPDATE_POCKET = gql(`
  mutation updatePocket($input: UpdatePocketInput!) {
    updatePocket(input: $input) {
      accountId
      success
      message
    }
  }
`)

export const GqlOperations = {
  query: { GET_POCKET, GET_POCKETS_AVAILABILITY, LIST_POCKET_CATEGORIES, GET_TRANSACTION_DETAIL },
  mutation: { CREATE_POCKET, CREATE_SELF_TRANSFER, DELETE_POCKET, UPDATE_POCKET },
}
