import { TransactionSettingsLimitsRequestStatus as Status } from '@kuvo/shared-bff-util-documents'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import type { LimitsRequest } from '../data-access/adapters'
import { Hooks } from '../hooks/Hooks'

const asked: Partial<Record<string, 'in-progress' | 'scheduled'>> = {
  [Status.WaitingForVerification]: 'in-progress',
  [Status.InProgress]: 'in-progress',
  [Status.Scheduled]: 'scheduled',
}

/** Whether limits that were asked for a moment ago are still to come. The server lists no requests: the cache knows them. */
export function useEarlierRequest() {
  const queryClient = useQueryClient()
  const [request] = useState(() => {
    const queryKey = depositsCacheKeys.account.limitModificationStatus.all()
    const known = queryClient.getQueryCache().findAll({ queryKey })
    return known.findLast(({ state }) => state.data)?.queryKey.at(-1) as LimitsRequest | undefined
  })
  const { data } = Hooks.useLimitModificationStatus(request ?? { accountId: '', transactionId: '' }, {
    enabled: request !== undefined,
    pollingInterval: 0,
  })
  return asked[data?.getTransactionSettingsLimitsRequest.status ?? '']
}
