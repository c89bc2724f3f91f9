import { DepositOperationType } from '@kuvo/shared-bff-util-documents'

const TRANSACTIONS_TABS = { ALL: 'ALL', CASH_IN: 'CASH_IN', CASH_OUT: 'CASH_OUT' } as const
export type TransactionsTab = keyof typeof TRANSACTIONS_TABS

const TAB_TO_DIRECTION: Record<TransactionsTab, DepositOperationType | undefined> = {
  ALL: undefined,
  CASH_IN: DepositOperationType.CashIn,
  CASH_OUT: DepositOperationType.CashOut,
}

export const TransactionConstants = { TRANSACTIONS_TABS, TAB_TO_DIRECTION }
