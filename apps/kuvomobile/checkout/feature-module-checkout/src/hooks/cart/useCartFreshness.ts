import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useIsFocused } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useRef } from 'react'
import { readCartAgain } from './useCartChange'

/** Something has happened since the cart was read, such as another address: its totals may be others. */
export function useIsCartOutdated() {
  // Memoised, it would be asked once.
  'use no memo'
  return useQueryClient().getQueryState(checkoutCacheKeys.cartSummary.all())?.isInvalidated ?? true
}

/** Whoever comes back from the payment may have bought what the cart still shows. */
export function useReadAgainOnReturn() {
  const queryClient = useQueryClient()
  const isFocused = useIsFocused()
  const hasLeft = useRef(false)
  useEffect(() => {
    if (!isFocused) hasLeft.current = true
    else if (hasLeft.current) {
      hasLeft.current = false
      readCartAgain(queryClient)
    }
  }, [isFocused, queryClient])
}
