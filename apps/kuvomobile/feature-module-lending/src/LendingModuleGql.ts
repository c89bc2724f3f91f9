/*
 * Makes lending's GraphQL documents available from one place, in two forms: as named exports
 * passed on from the modules that use them, and as members of one object for documents that come
 * from shared packages. It sends nothing itself.
 */
import { AuthModuleGql } from '@kuvo/feature-module-auth'
import {
  GetAuthenticatedClientDocument,
  GetLoansDocument,
  GetPreapprovalLendingInfoDocument,
  GetUserRoleDocument,
} from '@kuvo/shared-bff-util-documents'

/** All of lending's documents are to be had here; each stands beside what sends it. */
export { CREATE_CASH_ADVANCE_APPLICATION_MUTATION } from './cash-advance/createCashAdvanceApplicationAdapter'
export {
  GENERATE_GOOD_STANDING_CERTIFICATE,
  GET_LOAN_IN_GOOD_STANDING,
  GET_LOANS_IN_GOOD_STANDING,
} from './documents/data/certificates'
export {
  CREATE_WOMPI_NEQUI_TOKEN,
  DISABLE_WOMPI_NEQUI_TOKEN,
  GET_AVAILABLE_WOMPI_NEQUI_TOKEN,
  GET_WOMPI_NEQUI_TOKEN_STATUS,
} from './nequi/data/wallet'
export { MARK_AS_READ_CLIENT_COMMUNICATION } from './notices/useMarkClientCommunicationAsRead'
export { GET_PAYMENT_QUERY, GET_PAYMENTS_QUERY } from './payments/data/payments'
export { CREATE_NEQUI_TRANSACTION, GET_TRANSACTION_STATUS } from './repayment/data/transactions'
export {
  GET_BNPL_TRANSACTION,
  GET_BNPN_TRANSACTION,
  GET_LENDING_TRANSACTIONS,
  LENDING_TRANSACTIONS_QUERIES,
} from './transactions/data/transactions'

/**
 * The keys are lending's own names for the documents, so callers don't depend on how the shared
 * package names them.
 */
export const LendingModuleGql = {
  GET_AUTHENTICATED_CLIENT_QUERY: GetAuthenticatedClientDocument,
  GET_LOANS_QUERY: GetLoansDocument,
  // Read from the auth module at the moment of use. A plain property would need AuthModuleGql to
  // be ready while this object is being built, which fails if the two modules import each other.
  get GET_ELIGIBILITY_QUERY() {
    return AuthModuleGql.GET_ELIGIBILITY_CONFIG_QUERY
  },
  GET_PREAPPROVAL_LENDING_INFO_QUERY: GetPreapprovalLendingInfoDocument,
  GET_USER_ROLE_QUERY: GetUserRoleDocument,
}
