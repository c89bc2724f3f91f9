import { gql } from '@kuvo/shared-bff-util-documents'

export {
  DeleteShippingAddressDocument as DELETE_SHIPPING_ADDRESS_MUTATION,
  SelectShippingAddressDocument as SELECT_SHIPPING_ADDRESS_MUTATION,
} from '@kuvo/shared-bff-util-documents'

export const ADD_SHIPPING_ADDRESS_MUTATION = gql(`
  mutation AddShippingAddress($addShippingAddressInput: AddShippingAddressInput!) {
    addShippingAddress(addShippingAddressInput: $addShippingAddressInput) {
      addresses {
        addressId
        name
        formattedStateAndCity
        formattedStreetAddress
        isSelected
      }
    }
  }
`)

export const UPDATE_SHIPPING_ADDRESS_MUTATION = gql(`
  mutation UpdateShippingAddress($updateShippingAddressInput: UpdateShippingAddressInput!) {
    updateShippingAddress(updateShippingAddressInput: $updateShippingAddressInput) {
      addresses {
        addressId
        name
        formattedStateAndCity
        formattedStreetAddress
        isSelected
      }
    }
  }
`)

export const CLONE_GUEST_CART_V2 = gql(`
  mutation CloneGuestCartV2($input: CloneGuestCartV2Input!) {
    cloneGuestCartV2(input: $input) {
      cart {
        ...CartFields
      }
    }
  }
`)

export const CREATE_CART_FROM_GUEST_MUTATION = gql(`
  mutation CreateCartFromGuestV2($input: CreateCartFromGuestV2Input) {
    createCartFromGuestV2(input: $input) {
      cart {
        ...CartFields
      }
    }
  }
`)

export const REMOVE_CART_ITEM_MUTATION = gql(`
  mutation RemoveItemFromCartV2($input: RemoveItemFromCartInputV2!) {
    removeItemFromCartV2(input: $input) {
      cart {
        ...CartFields
      }
    }
  }
`)

export const UPDATE_CART_ITEMS_MUTATION = gql(`
  mutation UpdateCartItemsV2($input: UpdateCartItemsInputV2!) {
    updateCartItemsV2(input: $input) {
      cart {
        ...CartFields
      }
    }
  }
`)

export const UPDATE_CART_ITEM_QUANTITY_MUTATION = gql(`
  mutation UpdateCartItemQuantityV2($input: UpdateCartItemQuantityInputV2!) {
    updateCartItemQuantityV2(input: $input) {
      cart {
        ...CartFields
      }
    }
  }
`)

export const UPDATE_SHIPPING_OPTIONS = gql(`
  mutation UpdateShippingOptionsV2($input: UpdateShippingOptionsInputV2!) {
    updateShippingOptionsV2(input: $input) {
      cart {
        ...CartFields
      }
    }
  }
`)

export const CHECKOUT_CART_V2 = gql(`
  mutation CheckoutCartV2($input: CheckoutCartInputV2!) {
    checkoutCartV2(input: $input) {
      cart {
        originationUrl
      }
    }
  }
`)

export const SAVE_FAVORITE_MUTATION = gql(`
  mutation saveProductToFavorites($saveFavoriteProductInput: SaveFavoriteProductInput!) {
    saveFavoriteProduct(saveFavoriteProductInput: $saveFavoriteProductInput)
  }
`)

export const REMOVE_FAVORITE_MUTATION = gql(`
  mutation removeProductFromFavorites($removeFavoriteProductInput: RemoveFavoriteProductInput!) {
    removeFavoriteProduct(removeFavoriteProductInput: $removeFavoriteProductInput)
  }
`)
