import { TransactionNodeStatus } from '@kuvo/shared-bff-util-documents'
import { createContext, type ReactNode, use } from 'react'
import { type MovementIds, useMovement } from '../movement/useMovement'

function useTransactionReceipt(ids: MovementIds) {
  const { transaction, isLoading, isFailed, isUnknown, askAgain } = useMovement(ids)
  return {
    statuses: { isLoading, isFailed, isUnknown },
    data: {
      transaction,
      /** Whoever gets a receipt takes it for a proof that the money has arrived. */
      hasReceipt: transaction?.summary.status === TransactionNodeStatus.Succeed,
    },
    actions: { onAskAgain: askAgain },
  }
}

const TransactionReceiptContext = createContext<ReturnType<typeof useTransactionReceipt> | undefined>(undefined)

export const TransactionReceiptProvider = ({ children, ...ids }: MovementIds & { children: ReactNode }) => (
  <TransactionReceiptContext value={useTransactionReceipt(ids)}>{children}</TransactionReceiptContext>
)

export function useTransactionReceiptContext() {
  const context = use(TransactionReceiptContext)
  if (!context) throw new Error('useTransactionReceiptContext must be used within a TransactionReceiptProvider')
  return context
}
