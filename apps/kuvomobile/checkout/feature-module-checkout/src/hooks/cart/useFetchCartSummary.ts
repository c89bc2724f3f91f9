import { useApolloClient } from '@kuvo/data-access-graphql'
import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import { MARKETPLACE_ACTIONS } from '@kuvo/shared-state'
import { useIsFocused } from '@react-navigation/native'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useCallback, useEffect, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { extractCartStateForStore } from '../../cart/extractCartStateForStore'
import { getCartSummary } from '../../data/cart'
import type { Cart, CartSummary } from '../../data/types'
import { useAppStateRefetch } from './useAppStateRefetch'

const TWO_MINUTES = 120_000
const queryKey = checkoutCacheKeys.cartSummary.all()

/** The whole cart, while its screen is in sight. With `isPaused` it is read only when the app returns. */
export function useFetchCartSummary(isPaused = false) {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const isFocused = useIsFocused()
  const { data, dataUpdatedAt, error, isError, isFetching, isPending, isRefetching, isSuccess, refetch } = useQuery({
    queryKey,
    queryFn: async () => {
      const answer = await getCartSummary({ gqlClient })
      if (answer.cart || !queryClient.getQueryData<CartSummary>(queryKey)?.cart) return answer
      // It says nothing of the cart, and so never takes the place of one that is known.
      const again = await getCartSummary({ gqlClient })
      if (!again.cart) throw new Error('The answer holds no cart')
      return again
    },
    enabled: isFocused && isPaused !== true,
    refetchInterval: isFocused && TWO_MINUTES,
    refetchOnWindowFocus: true,
  })
  // Several pieces of a screen ask at the same moment.
  useAppStateRefetch(useCallback(() => void refetch({ cancelRefetch: false }), [refetch]))

  const dispatch = useDispatch()
  const mirrored = useRef<{ cart?: Cart; at?: number }>({})
  const cart = data?.cart
  useEffect(() => {
    if (!isFocused || isFetching || !cart) return
    if (mirrored.current.cart === cart && mirrored.current.at === dataUpdatedAt) return
    mirrored.current = { cart, at: dataUpdatedAt }
    const { countItems, items } = extractCartStateForStore(cart)
    dispatch(MARKETPLACE_ACTIONS.setCartItemQuantity(countItems))
    dispatch(MARKETPLACE_ACTIONS.setCartItems(items))
  }, [isFocused, isFetching, cart, dataUpdatedAt, dispatch])

  return { data, error, isError, isPending, isRefetching, isSuccess, refetch }
}
