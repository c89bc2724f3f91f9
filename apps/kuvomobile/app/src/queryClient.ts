import './platform/attention'
import { isConnectionLost } from '@kuvo/data-access-request-client'
import { QueryClient } from '@tanstack/react-query'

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
