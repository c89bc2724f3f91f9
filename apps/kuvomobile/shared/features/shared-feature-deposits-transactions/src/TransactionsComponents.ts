import { TransactionsList } from './list/TransactionsList'
import { Transaction } from './rows/Transaction'

export const TransactionsComponents = { Transaction, TransactionsList }
