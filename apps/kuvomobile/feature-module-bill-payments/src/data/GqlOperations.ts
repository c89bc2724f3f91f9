import { gql } from '@kuvo/shared-bff-util-documents'

const GET_TOP_UPS_QUERY = gql(`
  query getTopUps {
    getTopUps {
      topUps {
        companyCode
        companyName
        companyLogo
        identifiers {
          name
          helpText
        }
        products {
          productId
          productType
          productDescription
          productSegment
          amountType
          amount
          minAmount
          maxAmount
          allowedAmounts
          active
        }
      }
    }
  }
`)

const GET_TOP_UP_BY_COMPANY_QUERY = gql(`
  query getTopUpByCompany($companyCode: String!) {
    getTopUpByCompany(companyCode: $companyCode) {
      companyCode
      companyName
      companyLogo
      identifiers {
        name
        helpText
      }
      products {
        productId
        productType
        productDescription
        amountType
        amount
        minAmount
        maxAmount
        allowedAmounts
        active
      }
    }
  }
`)

const GET_TOP_UP_CREDIT_SUMMARY_QUERY = gql(`
  query getTopUpCreditSummary {
    getTopUpCreditSummary {
      totalAmount
      nextPaymentDate
    }
  }
`)

const GET_RECENT_TOP_UP_PAYMENTS_QUERY = gql(`
  query getRecentTopUpPayments {
    getRecentTopUpPayments {
      payments {
        operationId
        operatorName
        companyCode
        phoneNumber
        amount
        dateTime
      }
    }
  }
`)

const GET_BILL_TOP_UP_OPERATION_QUERY = gql(`
  query getBillTopUpOperation($operationId: String!) {
    getBillTopUpOperation(operationId: $operationId) {
      operationId
      status
      companyCode
      externalTransactionId
      amount
    }
  }
`)

const CREATE_TOP_UP_PAYMENT = gql(`
  mutation createTopUpPayment($input: CreateTopUpPaymentInput!) {
    createTopUpPayment(input: $input) {
      paymentId
      operationId
      companyCode
      status
      amount
      applicationId
    }
  }
`)

export const GqlOperations = {
  query: {
    GET_TOP_UPS_QUERY,
    GET_TOP_UP_BY_COMPANY_QUERY,
    GET_TOP_UP_CREDIT_SUMMARY_QUERY,
    GET_RECENT_TOP_UP_PAYMENTS_QUERY,
    GET_BILL_TOP_UP_OPERATION_QUERY,
  },
  mutation: { CREATE_TOP_UP_PAYMENT },
}
