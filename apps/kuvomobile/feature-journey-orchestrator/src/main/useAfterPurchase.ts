import { useCreditLoad } from '@kuvo/feature-module-lending'
import { openPurchasesOf, useMoneyStep } from '@kuvo/shared-feature-orchestrator-flow'
import { checkoutCacheKeys, lendingCacheKeys, purchasesCacheKeys, sharedCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQueryClient } from '@tanstack/react-query'

/** What a purchase leaves to do, whoever learns of it first. */
export function useAfterPurchase() {
  const queryClient = useQueryClient()
  const { reload } = useCreditLoad()
  const { settle } = useMoneyStep()
  return {
    /** Whoever has seen how it ended doesn't hear it again. */
    async settleAll(processId: string) {
      for (const purchase of await openPurchasesOf(processId)) await settle(purchase)
    },
    /** It has changed the cart, the credit line and the list of purchases. */
    refresh() {
      const touched = [
        checkoutCacheKeys.cartSummary.all(),
        sharedCacheKeys.initialCartInfo.all(),
        lendingCacheKeys.all(),
        purchasesCacheKeys.all(),
      ]
      for (const queryKey of touched) void queryClient.invalidateQueries({ queryKey })
      // It takes some seconds until it is among them. Who looks by then sees it come, and doesn't pay again.
      const until = Date.now() + 60_000
      queryClient.setQueryDefaults(purchasesCacheKeys.purchases.all(), {
        refetchInterval: () => Date.now() < until && 4000,
      })
      void reload()
    },
  }
}
