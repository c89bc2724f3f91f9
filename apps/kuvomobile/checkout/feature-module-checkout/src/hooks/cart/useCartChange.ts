import { type GqlClient, SessionOverError, useApolloClient } from '@kuvo/data-access-graphql'
import { checkoutCacheKeys, sharedCacheKeys } from '@kuvo/shared-query-cache-keys'
import { type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query'
import type { CartSummary } from '../../data/types'
import { useClaims } from '../owner'

const queryKey = checkoutCacheKeys.cartSummary.all()
export const CART_CHANGE = [...queryKey, 'change']
/** Where it all goes belongs to it. */
export const ADDRESS_CHANGE = [...CART_CHANGE, 'address']

/** One after the other, so that the last answer is the newest cart. */
export const CART_SCOPE = { id: 'cart' }

interface Change<Input> {
  send: (gqlClient: GqlClient, input: Input) => Promise<CartSummary>
  /** The cart as it will be. It shows at once; the server's answer only corrects it. Nothing, if it shows already. */
  foresee?: (cart: CartSummary, input: Input) => CartSummary | undefined
  /** What a failure puts back, if the caller has changed the cached cart already. */
  before?: (input: Input) => CartSummary | undefined
}

/** Whatever changes the cart: its answer takes the cached cart's place, and the count on the cart follows. */
export function useCartChange<Input extends object>({ send, foresee, before }: Change<Input>) {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const { claim, isTheirs } = useClaims()

  return useMutation({
    mutationKey: CART_CHANGE,
    scope: CART_SCOPE,
    mutationFn: (input: Input) => {
      if (!isTheirs(input)) throw new SessionOverError()
      return send(gqlClient, input)
    },
    onMutate: async (input) => {
      claim(input)
      if (!foresee) return undefined
      // Its answer wouldn't know of this change yet.
      await queryClient.cancelQueries({ queryKey })
      const snapshot = before?.(input) ?? queryClient.getQueryData<CartSummary>(queryKey)
      const foreseen = snapshot?.cart && foresee(snapshot, input)
      if (foreseen) queryClient.setQueryData(queryKey, foreseen)
      return snapshot
    },
    onSuccess: async (answer, input) => {
      if (!isTheirs(input)) return
      // The next change shows already, and its own answer will hold this one too.
      if (queryClient.isMutating({ mutationKey: CART_CHANGE, exact: true }) === 1) await keepCart(queryClient, answer)
      void queryClient.invalidateQueries({ queryKey: sharedCacheKeys.initialCartInfo.all() })
    },
    onError: (_, input, snapshot) => {
      if (!isTheirs(input)) return
      if (snapshot) queryClient.setQueryData(queryKey, snapshot)
      readCartAgain(queryClient)
    },
  })
}

/** An answer without a cart says nothing of it: then it is read again. */
export async function keepCart(queryClient: QueryClient, { cart }: CartSummary) {
  // What is on its way may be older than the answer.
  await queryClient.cancelQueries({ queryKey })
  if (cart) queryClient.setQueryData<CartSummary>(queryKey, { cart })
  else void queryClient.invalidateQueries({ queryKey })
}

/** After a failure nobody knows what the server holds: the change may have happened, or another one meanwhile. */
export function readCartAgain(queryClient: QueryClient) {
  void queryClient.invalidateQueries({ queryKey })
  void queryClient.invalidateQueries({ queryKey: sharedCacheKeys.initialCartInfo.all() })
}
