/*
 * Cache keys under the checkout scope, which `cashAdvanceCacheKeys` uses as well: invalidating
 * `checkoutCacheKeys.all()` reaches those entries too.
 */
import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

const all = (): KeyPart[] => [QUERY_KEY_SCOPES.CHECKOUT]
/**
 * Shared by the entries kept per id: `municipalities.detail('05')` gives the scope,
 * 'municipalities', '05'.
 */
const detail = (id: KeyPart) => [id]

export const checkoutCacheKeys = {
  all,
  departments: keys(all, 'departments'),
  municipalities: keys(all, 'municipalities', { detail }),
  neighborhoods: keys(all, 'neighborhoods', { detail }),
  streetTypes: keys(all, 'street-types'),
  cartSummary: keys(all, 'cart-summary'),
  productRecommendations: keys(all, 'product-recommendations'),
  shippingAddresses: keys(all, 'shipping-addresses'),
  currentStage: keys(all, 'current-stage', { detail }),
  cancelCheckoutIntent: keys(all, 'cancel-checkout-intent'),
}
