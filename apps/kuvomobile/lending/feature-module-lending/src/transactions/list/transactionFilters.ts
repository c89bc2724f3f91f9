import { TransactionType } from '@kuvo/shared-bff-util-documents'
import type { LendingTransaction } from '../data/transactions'

export const TRANSACTION_FILTER = { PURCHASES: 'PURCHASES', PAYMENT: 'PAYMENT' } as const
/** Null stands for all. */
export type TransactionFilter = keyof typeof TRANSACTION_FILTER | null

export const isShownBy = (filter: TransactionFilter, { type }: LendingTransaction) =>
  filter === null || (filter === TRANSACTION_FILTER.PAYMENT) === (type === TransactionType.Payment)
