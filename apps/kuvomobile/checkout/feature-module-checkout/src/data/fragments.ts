import { gql } from '@kuvo/shared-bff-util-documents'

export { AddressFieldsFragmentDoc as ADDRESS_FIELDS_FRAGMENT } from '@kuvo/shared-bff-util-documents'

/** Whatever answers with a cart answers with this, so that each answer can take the place of the last one. */
export const CART_FIELDS_FRAGMENT = gql(`
  fragment CartFields on Cart {
    ...CheckoutCartFields
    itemsBySeller {
      freeShippingInfo {
        baselineMinimumAmount
        formattedBaselineMinimumAmount
        remainingAmount
        formattedRemainingAmount
      }
    }
    packages {
      id
      seller {
        id
        name
      }
      items {
        ...CartItemFields
      }
      options {
        id
        name
        selected
        formattedShippingEstimationDate
        costs {
          price
          formattedPriceAmount
        }
      }
    }
    totals {
      subtotalAmount
      formattedSubtotalAmount
      discountAmount
      formattedDiscountAmount
      discountDetails {
        type
        discountAmount
        formattedDiscountAmount
        formattedExpiresAt
      }
      shippingAmount
      formattedShippingAmount
      totalAmount
      formattedTotalAmount
    }
  }
`)
