import { notifyManager, type QueryKey, useQueryClient } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'

/** What another screen has read. It asks for nothing itself. */
export function useCached<Data>(queryKey: QueryKey) {
  const queryClient = useQueryClient()
  return useSyncExternalStore(
    // The cache also speaks while a screen is being drawn, when no other may change: they hear of it a moment later.
    (onChange) => queryClient.getQueryCache().subscribe(notifyManager.batchCalls(onChange)),
    () => queryClient.getQueryData<Data>(queryKey),
  )
}
