import { useApolloClient } from '@kuvo/data-access-graphql'
import { originationsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { getApplicationScreen } from '../data/adapters'
import { compare, type PollingResult } from './polling'

export interface Polling {
  applicationId: string
  isPolling: boolean
  currentPollingInterval: number
  token: string
}

/** Asks again and again on which screen the application is. */
export function useApplicationDetails({ applicationId, isPolling, currentPollingInterval, token }: Polling) {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const queryKey = originationsCacheKeys.application.details(applicationId)
  return useQuery({
    queryKey,
    queryFn: async (): Promise<PollingResult> => {
      const { getApplicationScreen: latest } = await getApplicationScreen({ applicationId, gqlClient, token })
      const before = queryClient.getQueryData<PollingResult>(queryKey)?.getApplicationScreen
      return { getApplicationScreen: compare(before, latest) }
    },
    enabled: applicationId !== '' && isPolling,
    refetchInterval: isPolling && currentPollingInterval,
    refetchIntervalInBackground: true,
    // Each answer counts, also one that equals the last.
    structuralSharing: false,
  })
}
