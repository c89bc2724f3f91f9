import {
  GetGeneratedDepositsDocumentsDocument,
  GetRecurringBusinessesDocument,
  gql,
} from '@kuvo/shared-bff-util-documents'

const GET_INCOMES = gql(`
  query getIncomes {
    getIncomes {
      amount {
        ...AmountFields
      }
    }
  }
`)

const GET_OUTCOMES = gql(`
  query getOutcomes {
    getOutcomes {
      amount {
        ...AmountFields
      }
    }
  }
`)

const GET_ACCOUNT_LIMITS = gql(`
  query getAccountTransactionalLimits($accountId: ID!) {
    getAccountTransactionalLimits(accountId: $accountId) {
      accountId
      clientId
      debitCardGlobalLimit {
        ...AmountFields
      }
      transferDailyLimit {
        ...AmountFields
      }
      transferGlobalLimit {
        ...AmountFields
      }
      debitCardDailyLimit {
        ...AmountFields
      }
    }
  }
`)

const GET_LIMIT_MODIFICATION_STATUS = gql(`
  query getTransactionSettingsLimitsRequest($accountId: ID!, $requestId: ID!) {
    getTransactionSettingsLimitsRequest(accountId: $accountId, requestId: $requestId) {
      status
      createdAt {
        date
        time
      }
      timeToApply
    }
  }
`)

/** Apart from the account's own query: a server that doesn't know the exemption must not take the account away. */
const GET_ACCOUNT_GMF_EXEMPTION = gql(`
  query getAccountGmfExemption($input: GetAccountInput!) {
    getAccount(getAccountInput: $input) {
      account {
        accountId
        gmfExemption {
          state
          effectiveDate
        }
      }
    }
  }
`)

const REMOVE_RECURRING_BUSINESS_MUTATION = gql(`
  mutation removeRecurringBusiness($input: RemoveRecurringBusinessInput!) {
    removeRecurringBusiness(input: $input) {
      success
    }
  }
`)

const SEND_DEPOSITS_DOCUMENT_BY_EMAIL = gql(`
  mutation sendDepositsDocumentByEmail($input: SendDepositsDocumentByEmailInput!) {
    sendDepositsDocumentByEmail(input: $input) {
      success
    }
  }
`)

const SEND_ON_DEMAND_DEPOSITS_DOCUMENT_BY_EMAIL = gql(`
  mutation sendOnDemandDepositsDocumentByEmail($input: SendOnDemandDepositsDocumentInput!) {
    sendOnDemandDepositsDocumentByEmail(input: $input) {
      success
    }
  }
`)

const UPDATE_ACCOUNT_GMF_EXEMPTION = gql(`
  mutation updateAccountGmfExemption($input: UpdateAccountGmfExemptionInput!) {
    updateAccountGmfExemption(input: $input) {
      exempt
      effectiveDate
      isCurrentlyGmfExempt
      state
    }
  }
`)

const UPDATE_ACCOUNT_STATUS = gql(`
  mutation updateAccountStatus($input: UpdateAccountStatusInput!) {
    updateAccountStatus(updateAccountStatusInput: $input) {
      accepted
      message
      title
    }
  }
`)

const UPDATE_OUTCOMES = gql(`
  mutation updateOutcomes($input: UpdateOutcomesInput!) {
    updateOutcomes(updateOutcomesInput: $input) {
      accepted
      message
      title
    }
  }
`)

const UPDATE_INCOMES = gql(`
  mutation updateIncomes($input: UpdateIncomesInput!) {
    updateIncomes(updateIncomesInput: $input) {
      accepted
      message
      title
    }
  }
`)

const UPDATE_ACCOUNT_LIMITS = gql(`
  mutation createTransactionSettingsLimitsRequest($input: CreateTransactionSettingsLimitsRequestInput!) {
    createTransactionSettingsLimitsRequest(input: $input) {
      requestId
    }
  }
`)

export const GqlOperations = {
  query: {
    GET_GENERATED_DEPOSITS_DOCUMENTS: GetGeneratedDepositsDocumentsDocument,
    GET_RECURRING_BUSINESSES_QUERY: GetRecurringBusinessesDocument,
    GET_INCOMES,
    GET_OUTCOMES,
    GET_ACCOUNT_LIMITS,
    GET_LIMIT_MODIFICATION_STATUS,
    GET_ACCOUNT_GMF_EXEMPTION,
  },
  mutation: {
    REMOVE_RECURRING_BUSINESS_MUTATION,
    SEND_DEPOSITS_DOCUMENT_BY_EMAIL,
    SEND_ON_DEMAND_DEPOSITS_DOCUMENT_BY_EMAIL,
    UPDATE_ACCOUNT_GMF_EXEMPTION,
    UPDATE_ACCOUNT_STATUS,
    UPDATE_OUTCOMES,
    UPDATE_INCOMES,
    UPDATE_ACCOUNT_LIMITS,
  },
}
