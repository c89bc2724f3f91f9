import { useCreditLoad } from '@kuvo/shared-feature-lending'
import { awaitPurchase, openPurchasesOf, useMoneyStep } from '@kuvo/shared-feature-orchestrator-flow'
import { checkoutCacheKeys, lendingCacheKeys, sharedCacheKeys } from '@kuvo/shared-query-cache-keys'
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
      ]
      for (const queryKey of touched) void queryClient.invalidateQueries({ queryKey })
      awaitPurchase(queryClient)
      void reload()
    },
  }
}
