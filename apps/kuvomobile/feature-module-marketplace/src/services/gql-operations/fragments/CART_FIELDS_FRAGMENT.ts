/*
 * Names the cart fields shared by operations that spread CheckoutCartFields: totals and a stock
 * flag, then items grouped by seller, each with its own offer.
 */
import { gql } from '@kuvo/shared-bff-util-documents'

export const CART_FIELDS_FRAGMENT = gql(`
  fragment CheckoutCartFields on Cart {
    checkoutDetails {
      countItems
      hasInsufficientStockItems
    }
    itemsBySeller {
      seller {
        id
        name
      }
      items {
        itemId
        productId
        name
        imageUrl
        quantity
        state
        isSelected
        offer {
          priceAmount
          priceWithoutDiscount
          discountAmount
          availableQuantity
        }
      }
    }
  }
`)
