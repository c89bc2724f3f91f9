import { settleOpen, useOpenIntentions } from '@kuvo/data-access-graphql'
import { TransactionSettingsLimitsRequestStatus as Status } from '@kuvo/shared-bff-util-documents'
import { useDepositsAccount } from '@kuvo/shared-state'
import { useEffect } from 'react'
import { Hooks } from '../hooks/Hooks'

/** The server lists no requests: the phone keeps the last one, until it has ended. */
export const LIMITS_REQUEST = 'savings-limits'

const refused: Partial<Record<string, 'rejected' | 'failed'>> = {
  [Status.Rejected]: 'rejected',
  [Status.Failed]: 'failed',
}

/** A status that is new to the app ends nothing. */
function standingOf(status?: string) {
  const isOver = status === Status.Completed || refused[status ?? ''] !== undefined
  if (!status || isOver) return { isOver, refusal: refused[status ?? ''] }
  return { isOver, awaited: status === Status.Scheduled ? ('scheduled' as const) : ('in-progress' as const) }
}

/** Whether limits that were asked for are still to come, or won't. */
export function useEarlierRequest() {
  const { accountId } = useDepositsAccount()
  const transactionId = useOpenIntentions(LIMITS_REQUEST).at(-1)?.reference ?? ''
  const { data } = Hooks.useLimitModificationStatus(
    { transactionId, accountId },
    { enabled: Boolean(transactionId && accountId), pollingInterval: 0 },
  )
  const { isOver, awaited, refusal } = standingOf(data?.getTransactionSettingsLimitsRequest.status)
  useEffect(() => {
    if (!isOver) return
    // Whoever left before it was refused reads so here, until they leave again.
    if (refusal) return () => void settleOpen(LIMITS_REQUEST, transactionId)
    // Of an earlier one that was refused nobody hears now: the old limits don't stand any more.
    void settleOpen(LIMITS_REQUEST)
  }, [isOver, refusal, transactionId])
  return { awaited, refusal }
}

/** They have seen the refusal where they waited for it. */
export function useRefusalSeen(requestId: string, status = '') {
  const isRefused = refused[status] !== undefined
  useEffect(() => {
    if (isRefused) void settleOpen(LIMITS_REQUEST, requestId)
  }, [isRefused, requestId])
}
