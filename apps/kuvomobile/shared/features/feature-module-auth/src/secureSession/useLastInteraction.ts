import { AppStorage } from '@kuvo/data-access-storage'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { LAST_INTERACTION_KEY } from './lastInteractionKey'

const queryKey = [LAST_INTERACTION_KEY]

/** Writes down that the person touches the app now. */
export function useSetLastInteraction() {
  const queryClient = useQueryClient()
  return async () => {
    const now = Date.now()
    await AppStorage.setItem(LAST_INTERACTION_KEY, String(now))
    queryClient.setQueryData(queryKey, now)
  }
}

/** When the person last touched the app, in milliseconds. */
export function useLastInteraction() {
  const { data: lastInteraction = null } = useQuery({
    queryKey,
    queryFn: async () => {
      const stored = await AppStorage.getItem(LAST_INTERACTION_KEY)
      return stored ? Number(stored) : null
    },
    staleTime: Number.POSITIVE_INFINITY,
  })
  return { lastInteraction, setLastInteraction: useSetLastInteraction() }
}
