import { GetTransactionPseDetailDocument, gql } from '@kuvo/shared-bff-util-documents'

const GET_ACH_PSE_BANKS = gql(`
  query getAchPseBanks {
    getAchPseBanks {
      banks {
        pseCode
        name
        logoUrl
      }
    }
  }
`)

const CREATE_BRE_B_QR_MUTATION = gql(`
  mutation CreateBreBQr($input: DepositsCreateBreBQrInput!) {
    createBreBQr(input: $input) {
      qrCodeType
      emvContent
      qrCodeImageText
      qrCodeImageContent
      paymentId
      createdAt
    }
  }
`)

const INITIATE_PSE_DEPOSIT = gql(`
  mutation initiatePseDeposit($input: InitiatePseDepositInput!) {
    initiateDeposit(input: $input) {
      transactionId
      status
      pseRedirectUrl
    }
  }
`)

export const GqlOperations = {
  query: { GET_ACH_PSE_BANKS, GET_PSE_TRANSACTION_QUERY: GetTransactionPseDetailDocument },
  mutation: { CREATE_BRE_B_QR_MUTATION, INITIATE_PSE_DEPOSIT },
}
