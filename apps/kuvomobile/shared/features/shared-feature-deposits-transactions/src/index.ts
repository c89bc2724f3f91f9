export { TransactionAdapters, transactionDetailAdapter } from './data/adapters'
export { TransactionsHooks } from './data/TransactionsHooks'
export { TransactionsComponents } from './TransactionsComponents'
export { TransactionConstants } from './tabs'
