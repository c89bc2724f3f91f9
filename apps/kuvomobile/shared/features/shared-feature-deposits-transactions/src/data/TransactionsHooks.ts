import { useTransactions } from './useTransactions'
import { useTransactionsList } from './useTransactionsList'

export const TransactionsHooks = { useTransactions, useTransactionsList }
