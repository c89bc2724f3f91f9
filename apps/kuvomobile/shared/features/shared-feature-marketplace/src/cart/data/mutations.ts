/*
 * Holds the GraphQL mutations that `carts.ts` sends. Variable and field names have to match what
 * the functions there pass and read, and the tests know the operations by name, so a rename
 * touches all three.
 */
import { gql } from '@kuvo/shared-bff-util-documents'

export { CheckoutCartFieldsFragmentDoc as CART_FIELDS_FRAGMENT } from '@kuvo/shared-bff-util-documents'

/**
 * `CheckoutCartFields` is defined in the shared documents. `addCheckoutCartItem` counts a payload
 * whose `cart` is missing as a refusal.
 */
export const ADD_CHECKOUT_CART_ITEM_MUTATION = gql(`
  mutation AddItemToCartV2($addItemToCartInputV2: AddItemToCartInputV2!) {
    addItemToCartV2(input: $addItemToCartInputV2) {
      cart {
        ...CheckoutCartFields
      }
    }
  }
`)

/**
 * Takes the same input and returns the same fields as the guest's mutation below, so `cartOf`
 * serves both.
 */
export const ADD_PRODUCT_TO_CLIENT_CART = gql(`
  mutation AddProductToClientCart($input: AddProductCartInput!) {
    addProductToClientCart(addProductCartInput: $input) {
      cartId
      totalItems
    }
  }
`)

export const ADD_PRODUCT_TO_GUEST_CART = gql(`
  mutation AddProductToGuestCart($input: AddProductCartInput!) {
    addProductToGuestCart(addProductCartInput: $input) {
      cartId
      totalItems
    }
  }
`)

export const CREATE_GUEST_CART = gql(`
  mutation CreateGuestCart {
    createGuestCart {
      totalItems
      cartId
    }
  }
`)

/**
 * The input is a plain string, the cart's id.
 */
export const UPDATE_SHOPPING_CART = gql(`
  mutation UpdateShoppingCart($updateShoppingCartInput: String!) {
    updateShoppingCart(updateShoppingCartInput: $updateShoppingCartInput) {
      success
    }
  }
`)

export const VTEX_LOGIN = gql(`
  mutation VtexLogin {
    vtexLogin {
      authOmsToken
      status
    }
  }
`)

/**
 * Has no variables: the session and the token go along as headers.
 */
export const OMS_SESSION_PING = gql(`
  mutation OmsSessionPing {
    omsSessionPing {
      success
    }
  }
`)
