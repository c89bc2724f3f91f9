import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import type { Owner } from '../owner'

export const addressesKey = (owner: Owner) => [...checkoutCacheKeys.shippingAddresses.all(), owner]
