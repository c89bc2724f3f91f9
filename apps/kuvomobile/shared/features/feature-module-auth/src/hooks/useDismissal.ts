import { AppStorage } from '@kuvo/data-access-storage'
import { type QueryKey, useQuery, useQueryClient } from '@tanstack/react-query'
import { reported } from '../storage/reported'

export const DISMISSED_BIOMETRICS_BANNER = 'auth.biometrics-banner-dismissed'
export const DISMISSED_DEVICE_BANNER = 'auth.device-banner-dismissed'

/** Whether the person has closed a banner; kept until they log out. */
export function useDismissal(queryKey: QueryKey, storageKey: string) {
  const queryClient = useQueryClient()
  const { data: isDismissed = true } = useQuery({
    queryKey,
    queryFn: async () => (await AppStorage.getItem(storageKey)) === 'true',
    staleTime: Number.POSITIVE_INFINITY,
  })
  return {
    isDismissed,
    dismiss() {
      queryClient.setQueryData(queryKey, true)
      void reported(undefined, () => AppStorage.setItem(storageKey, 'true'))
    },
  }
}
