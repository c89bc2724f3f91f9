import { useCreditLoad } from '@kuvo/shared-feature-lending'
import { billPaymentsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQueryClient } from '@tanstack/react-query'

/** Reads anew what a top-up changes: its figures, the list, and the credit line. */
export function useRefreshTopUps() {
  const queryClient = useQueryClient()
  const { reload } = useCreditLoad()
  return () => {
    for (const keys of [billPaymentsCacheKeys.creditSummary, billPaymentsCacheKeys.recentPayments]) {
      void queryClient.invalidateQueries({ queryKey: keys.all() })
    }
    void reload()
  }
}
