import { useIsMutating } from '@tanstack/react-query'
import { CART_CHANGE } from './useCartChange'

/** Something that shows already is still on its way to the server; its totals aren't there yet. */
export const useIsCartChanging = () => useIsMutating({ mutationKey: CART_CHANGE }) > 0
