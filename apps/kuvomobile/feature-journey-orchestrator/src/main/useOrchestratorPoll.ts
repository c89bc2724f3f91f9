import { useApolloClient } from '@kuvo/data-access-graphql'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { fetchServerMessages } from '@kuvo/shared-feature-orchestrator-flow'
import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { SESSION_MONITOR_MODULE_NAME, SessionMonitorEvent } from '../monitoring'

interface Poll {
  processId: string
  isActive: boolean
  everyMs: number | false
}

/** Asks for a process's messages now and then. It also renews a token that has expired, which a stream can't. */
export function useOrchestratorPoll({ processId, isActive, everyMs }: Poll) {
  const gqlClient = useApolloClient()
  const poll = useQuery({
    queryKey: checkoutCacheKeys.currentStage.detail(processId),
    queryFn: () => fetchServerMessages(gqlClient, processId),
    enabled: isActive && processId !== '',
    refetchInterval: everyMs,
    // Where a process stood at an earlier visit says nothing about now.
    gcTime: 0,
    staleTime: 0,
  })

  const report = useEffectEvent(() =>
    AppSessionMonitor.captureException(poll.error, {
      tags: { module: SESSION_MONITOR_MODULE_NAME, action: SessionMonitorEvent.ORCHESTRATOR_POLL_REQUEST },
    }),
  )
  // Once for each time that it begins to fail.
  useEffect(() => {
    if (poll.isError) report()
  }, [poll.isError])
  return poll
}
