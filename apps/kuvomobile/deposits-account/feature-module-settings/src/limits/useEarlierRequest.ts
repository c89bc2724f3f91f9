import { settleOpen, useOpenIntentions } from '@kuvo/data-access-graphql'
import { TransactionSettingsLimitsRequestStatus as Status } from '@kuvo/shared-bff-util-documents'
import { useDepositsAccount } from '@kuvo/shared-state'
import { useEffect } from 'react'
import { Hooks } from '../hooks/Hooks'

/** The server lists no requests: the phone keeps the last one, until it has ended. */
export const LIMITS_REQUEST = 'savings-limits'

const endings: string[] = [Status.Completed, Status.Failed, Status.Rejected]

/** Whether limits that were asked for are still to come. */
export function useEarlierRequest() {
  const { accountId } = useDepositsAccount()
  const transactionId = useOpenIntentions(LIMITS_REQUEST).at(-1)?.reference ?? ''
  const { data } = Hooks.useLimitModificationStatus(
    { transactionId, accountId },
    { enabled: Boolean(transactionId && accountId), pollingInterval: 0 },
  )
  const status = data?.getTransactionSettingsLimitsRequest.status ?? ''
  const isOver = endings.includes(status)
  useEffect(() => {
    if (isOver) void settleOpen(LIMITS_REQUEST, transactionId)
  }, [isOver, transactionId])
  if (!status || isOver) return undefined
  // A status that is new to the app ends nothing.
  return status === Status.Scheduled ? 'scheduled' : 'in-progress'
}
