import { useKuvoRoute } from '@kuvo/util-navigation'
import { MovementPage } from '../movement/MovementPage'
import type { MovementParams } from '../movement/useMovement'
import { TransactionReceiptProvider, useTransactionReceiptContext } from './TransactionReceiptContext'
import { UiStates } from './UiStates'

/** The proof of a movement, to share as a picture. */
export function TransactionReceipt() {
  const { accountId = '', transactionId = '' } = useKuvoRoute<MovementParams>().params ?? {}
  return (
    <TransactionReceiptProvider id={accountId} transactionId={transactionId}>
      <MovementPage isPlain>
        <TransactionReceiptContent />
      </MovementPage>
    </TransactionReceiptProvider>
  )
}

function TransactionReceiptContent() {
  const { isLoading } = useTransactionReceiptContext().statuses
  return isLoading ? <UiStates.Loading /> : <UiStates.Optimal />
}
