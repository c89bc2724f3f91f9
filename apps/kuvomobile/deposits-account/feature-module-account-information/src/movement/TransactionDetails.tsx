import { useKuvoRoute } from '@kuvo/util-navigation'
import { MovementFailed } from './MovementFailed'
import { MovementPage } from './MovementPage'
import { TransactionDetailsProvider, useTransactionDetailsContext } from './TransactionDetailsContext'
import { UiStates } from './UiStates'
import type { MovementParams } from './useMovement'

/** One movement of the account: how it went, its facts, and its receipt. */
export function TransactionDetails() {
  const { accountId = '', transactionId = '' } = useKuvoRoute<MovementParams>().params ?? {}
  return (
    <TransactionDetailsProvider id={accountId} transactionId={transactionId}>
      <MovementPage>
        <TransactionDetailsContent />
      </MovementPage>
    </TransactionDetailsProvider>
  )
}

function TransactionDetailsContent() {
  const { statuses, data, actions } = useTransactionDetailsContext()
  if (statuses.isFailed) return <MovementFailed isUnknown={statuses.isUnknown} onRetry={actions.onAskAgain} />
  if (statuses.isLoading || !data.transaction) return <UiStates.Loading />
  return <UiStates.Content transaction={data.transaction} />
}
