import { AppStorage } from '@kuvo/data-access-storage'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { LAST_INTERACTION_KEY } from './lastInteractionKey'

const queryKey = [LAST_INTERACTION_KEY]

/** When the person last touched the app, in milliseconds. */
export function useLastInteraction() {
  const queryClient = useQueryClient()
  const { data: lastInteraction = null } = useQuery({
    queryKey,
    queryFn: async () => {
      const stored = await AppStorage.getItem(LAST_INTERACTION_KEY)
      return stored ? Number(stored) : null
    },
    staleTime: Number.POSITIVE_INFINITY,
  })

  async function setLastInteraction() {
    const now = Date.now()
    await AppStorage.setItem(LAST_INTERACTION_KEY, String(now))
    queryClient.setQueryData(queryKey, now)
  }

  return { lastInteraction, setLastInteraction }
}
