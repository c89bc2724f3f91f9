import { checkoutCacheKeys, marketplaceCacheKeys, sharedCacheKeys } from '@kuvo/shared-query-cache-keys'
import { MARKETPLACE_ACTIONS, useAuth } from '@kuvo/shared-state'
import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useRef } from 'react'
import { useDispatch } from 'react-redux'

/** What is kept without saying whose it is: favourites in a product, a benefit, the cart. */
const ofWhoeverIsHere = [
  marketplaceCacheKeys.productDetail.all(),
  marketplaceCacheKeys.earliestExpiringBenefit.all(),
  marketplaceCacheKeys.suggestionCampaigns.all(),
  marketplaceCacheKeys.cartIncentives.all(),
  sharedCacheKeys.initialCartInfo.all(),
  checkoutCacheKeys.cartSummary.all(),
]

/** Who browsed as a guest and logs in finds their own things, not the guest's. */
export function useForgetsVisitor() {
  const { id } = useAuth()
  const queryClient = useQueryClient()
  const dispatch = useDispatch()
  const last = useRef(id)
  useEffect(() => {
    if (last.current === id) return
    last.current = id
    // Nor does the guest's count stand on the cart if the new one can't be read.
    dispatch(MARKETPLACE_ACTIONS.resetStore())
    for (const queryKey of ofWhoeverIsHere) void queryClient.resetQueries({ queryKey })
  }, [id, queryClient, dispatch])
}
