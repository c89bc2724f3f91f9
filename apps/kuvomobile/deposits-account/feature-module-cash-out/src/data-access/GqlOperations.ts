import {
  GetDecodedBreBQrDocument,
  GetFavoriteAccountsDocument,
  GetPseOtpDetailsDocument,
  GetThreeDsConfirmationDetailsDocument,
  GetTransactionDetailDocument,
  GetTransactionDetailV2Document,
  GetTransactionPseDetailDocument,
  gql,
} from '@kuvo/shared-bff-util-documents'

const GET_ACCOUNT_BY_BRE_B_KEY_QUERY = gql(`
  query getAccountByBreBKey($input: DepositsResolveBreBKeyInput!) {
    getAccountByBreBKey(input: $input) {
      key {
        value
        type
        status
      }
      account {
        bankName
        accountHolderName
        accountNumber
        accountType
        bankCode
        documentType
        documentNumber
      }
      resolvedAt
    }
  }
`)

const GET_BANKS_QUERY = gql(`
  query getBanks {
    getBanks {
      banks {
        id
        achCode
        name
        logoUrl
      }
    }
  }
`)

const GET_DOCUMENT_TYPES_QUERY = gql(`
  query getDocumentTypes {
    getDocumentTypes {
      documentTypes {
        name
        id
      }
    }
  }
`)

const GET_FAVORITE_ACCOUNT_BY_ACCOUNT_NUMBER_QUERY = gql(`
  query getFavoriteAccountByAccountNumber($input: GetDepositsFavoriteAccountsByAccountNumberInput) {
    getFavoriteAccountByAccountNumber(input: $input) {
      id
      clientId
      mainBank
      documentType
      documentNumber
      nickname
      accounts {
        id
        number
        type
        method
        clientName
        bank {
          id
          name
        }
        status
      }
    }
  }
`)

const GET_PSE_CONFIRMATION_DETAILS = gql(`
  query getPseConfirmationDetails($input: GetPseConfirmationDetailsInput!) {
    getPseConfirmationDetails(input: $input) {
      amountDetails {
        gmfTaxAmount {
          ...AmountFields
        }
        totalAmount {
          ...AmountFields
        }
        transactionFee {
          ...AmountFields
        }
      }
      description {
        businessName
        description
      }
      isRecurrentPayment
      isPseAvanza
      references {
        label
        type
        value
      }
    }
  }
`)

const CREATE_WITHDRAWAL_SIMULATION = gql(`
  query CreateWithdrawalSimulation($input: DepositsCreateWithdrawalSimulationInput!) {
    createWithdrawalSimulation(createWithdrawalSimulationInput: $input) {
      eventId
      gmf {
        amount
        exemptedAmount
      }
      isAllowed
      message
      timestamp
    }
  }
`)

const AUTHORIZE_PSE_TRANSACTION = gql(`
  mutation authorizePseTransaction($input: AuthorizePseTransactionInput!) {
    authorizePseTransaction(input: $input) {
      success
    }
  }
`)

const CREATE_ACH_TRANSFER = gql(`
  mutation createAchTransfer($input: DepositsCreateAchTransferInput!) {
    createAchTransfer(createAchTransferInput: $input) {
      id
    }
  }
`)

const CREATE_BRE_B_TRANSFER_MUTATION = gql(`
  mutation createBreBTransfer($input: DepositsCreateBreBTransferInput!) {
    createBreBTransfer(input: $input) {
      transactionId
    }
  }
`)

const CREATE_INTERNAL_TRANSFER = gql(`
  mutation createInternalTransfer($input: DepositsCreateInternalTransferInput!) {
    createInternalTransfer(createInternalTransferInput: $input) {
      transactionId
    }
  }
`)

const ADD_FAVORITE_ACCOUNT = gql(`
  mutation addFavoriteAccount($input: AddFavoriteAccountInput!) {
    addFavoriteAccount(input: $input) {
      success
      description
      code
    }
  }
`)

const ADD_DEPOSITS_FAVORITE = gql(`
  mutation addDepositsFavorite($input: AddDepositsFavoriteInput!) {
    addDepositsFavorite(input: $input) {
      success
      description
      code
    }
  }
`)

const DELETE_DEPOSITS_FAVORITE = gql(`
  mutation deleteDepositsFavorite($input: DeleteDepositsFavoriteInput!) {
    deleteDepositsFavorite(input: $input) {
      success
      description
    }
  }
`)

const UPDATE_FAVORITE_ACCOUNT = gql(`
  mutation updateFavoriteAccount($input: UpdateFavoriteAccountInput!) {
    updateFavoriteAccount(input: $input) {
      success
      description
    }
  }
`)

const DELETE_FAVORITE_ACCOUNT = gql(`
  mutation deleteFavoriteAccount($input: DeleteFavoriteAccountInput!) {
    deleteFavoriteAccount(input: $input) {
      success
      description
    }
  }
`)

export const GqlOperations = {
  query: {
    GET_ACCOUNT_BY_BRE_B_KEY_QUERY,
    GET_BRE_B_DECODED_QR_QUERY: GetDecodedBreBQrDocument,
    GET_BANKS_QUERY,
    GET_DOCUMENT_TYPES_QUERY,
    GET_TRANSACTION_QUERY: GetTransactionDetailDocument,
    GET_TRANSACTION_DETAIL_V2_QUERY: GetTransactionDetailV2Document,
    GET_FAVORITE_ACCOUNT_BY_ACCOUNT_NUMBER_QUERY,
    GET_PSE_CONFIRMATION_DETAILS,
    GET_PSE_OTP_DETAILS: GetPseOtpDetailsDocument,
    GET_PSE_TRANSACTION_QUERY: GetTransactionPseDetailDocument,
    CREATE_WITHDRAWAL_SIMULATION,
    GET_FAVORITE_ACCOUNTS_QUERY: GetFavoriteAccountsDocument,
    GET_THREE_DS_CONFIRMATION_DETAILS: GetThreeDsConfirmationDetailsDocument,
  },
  mutation: {
    AUTHORIZE_PSE_TRANSACTION,
    CREATE_ACH_TRANSFER,
    CREATE_BRE_B_TRANSFER_MUTATION,
    CREATE_INTERNAL_TRANSFER,
    ADD_FAVORITE_ACCOUNT,
    ADD_DEPOSITS_FAVORITE,
    DELETE_DEPOSITS_FAVORITE,
    UPDATE_FAVORITE_ACCOUNT,
    DELETE_FAVORITE_ACCOUNT,
  },
}
