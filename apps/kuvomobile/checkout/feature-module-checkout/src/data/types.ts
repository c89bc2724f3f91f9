import type { GqlClient } from '@kuvo/data-access-graphql'
import type {
  CheckoutCartInputV2,
  GetCartV2Query,
  GetShippingAddressesQuery,
  ShippingAddressInput,
  UpdateCartItemInputV2,
  UpdateShippingAddressInput,
  UpdateShippingOptionsInputV2,
} from '@kuvo/shared-bff-util-documents'

export type WithClient<Input = unknown> = { gqlClient: GqlClient } & Input

export type Cart = NonNullable<NonNullable<GetCartV2Query['getCartV2']>['cart']>
/** The cart as the query cache holds it; without a cart the server has said nothing of it. */
export type CartSummary = { cart?: Cart }
export type SellerGroup = Cart['itemsBySeller'][number]
export type CartItem = SellerGroup['items'][number]
export type CartPackage = Cart['packages'][number]
export type ShippingOption = CartPackage['options'][number]
export type CartTotals = Cart['totals']

export type ShippingAddress = NonNullable<GetShippingAddressesQuery['getShippingAddresses']>['addresses'][number]
export type NewAddress = ShippingAddressInput
export type ChangedAddress = UpdateShippingAddressInput

/** With `isSelected` the cached cart keeps its quantity until the server answers. */
export type CartItemUpdate = UpdateCartItemInputV2
export type ShippingChoice = UpdateShippingOptionsInputV2
export type CheckoutData = CheckoutCartInputV2
