import { type GqlClient, request } from '@kuvo/data-access-graphql'
import {
  ListTransactionsDocument as LIST_TRANSACTIONS,
  type ListTransactionsInput,
  type ListTransactionsQuery,
} from '@kuvo/shared-bff-util-documents'
import { transactionDetailAdapter } from '@kuvo/shared-feature-deposits-account'

export type TransactionsPage = ListTransactionsQuery['listTransactions']
export type TransactionEdge = TransactionsPage['edges'][number]
export type TransactionNode = TransactionEdge['node']

const transactionsAdapter = (gqlClient: GqlClient, input: ListTransactionsInput) =>
  request(gqlClient, LIST_TRANSACTIONS, { variables: { input }, failure: 'Failed getting list of accounts' })

export { transactionDetailAdapter }
export const TransactionAdapters = { transactionsAdapter, transactionDetailAdapter }
