import { useOpenIntentions } from '@kuvo/data-access-graphql'
import { TransactionSettingsLimitsRequestStatus as Status } from '@kuvo/shared-bff-util-documents'
import { useDepositsAccount } from '@kuvo/shared-state'
import { Hooks } from '../hooks/Hooks'
import { isOver, LIMITS_REQUEST } from './useLimitsOutcome'

/** Whether limits that were asked for are still to come. */
export function useEarlierRequest() {
  const { accountId } = useDepositsAccount()
  const transactionId = useOpenIntentions(LIMITS_REQUEST).at(-1)?.reference ?? ''
  const { data } = Hooks.useLimitModificationStatus(
    { transactionId, accountId },
    { enabled: Boolean(transactionId && accountId), pollingInterval: 0 },
  )
  const status = data?.getTransactionSettingsLimitsRequest.status
  if (!status || isOver(status)) return undefined
  return status === Status.Scheduled ? 'scheduled' : 'in-progress'
}
