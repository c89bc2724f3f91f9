import { useApolloClient } from '@kuvo/data-access-graphql'
import { fetchServerMessages, latestServerMessage, type ServerMessage } from '@kuvo/shared-feature-orchestrator-flow'
import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import { SSE_MODES, useSSE } from '@kuvo/shared-realtime-sse'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { standingOf } from './standingOf'

/** Follows the check of a phone: the stream tells what happens, and a question what happened before or was missed. */
export function usePhoneValidationSSE(processId: string) {
  const gqlClient = useApolloClient()
  const [heard, setHeard] = useState<ServerMessage[]>([])
  const { data, isLoadingError, refetch } = useQuery({
    queryKey: checkoutCacheKeys.currentStage.detail(processId),
    queryFn: () => fetchServerMessages(gqlClient, processId),
    enabled: processId !== '',
    gcTime: 0,
    staleTime: 0,
  })
  useSSE({
    processId,
    mode: SSE_MODES.SNAPSHOT,
    onMessage: (message) => setHeard((before) => [...before, message as ServerMessage]),
  })

  const latest = latestServerMessage([...(data ?? []), ...heard.filter((message) => message.processId === processId)])
  return {
    standing: latest && standingOf(latest),
    /** There is no such check, or it is somebody else's. */
    isUnknown: processId === '' || (data?.length === 0 && !latest),
    isLoadingError: isLoadingError && !latest,
    async lookAgain() {
      const { data = [] } = await refetch({ throwOnError: true })
      const latest = latestServerMessage(data)
      return latest && standingOf(latest)
    },
  }
}
