import './platform/attention'
import { isConnectionLost } from '@kuvo/data-access-request-client'
import { notifyManager, QueryClient } from '@tanstack/react-query'

// A button has to know that its request is on its way before the next press arrives, however busy the phone is.
notifyManager.setScheduler(queueMicrotask)

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      networkMode: 'always',
      refetchOnReconnect: true,
      // Every query has been sent twice already when it fails here. What the server refused, it refuses again.
      retry: (failures, error) => failures === 0 && isConnectionLost(error),
    },
    // A request that was started offline fails at once: sent later, money would leave at a moment nobody chose.
    mutations: { networkMode: 'always' },
  },
})
