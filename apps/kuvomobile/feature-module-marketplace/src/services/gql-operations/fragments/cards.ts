/*
 * Holds the selections that product lists share, so that the queries spreading them return the
 * same shape of card and page.
 */
import { gql } from '@kuvo/shared-bff-util-documents'

/**
 * Operations refer to it by the name MarketplaceProductCard, not by the constant, so renaming it
 * means changing each spread. Price and stock sit under the item's seller, not on the product.
 */
export const PRODUCT_CARD_FRAGMENT = gql(`
  fragment MarketplaceProductCard on Product {
    id
    category
    brand {
      id
      name
    }
    isFavorite
    items {
      id
      completeName
      images {
        id
        url
      }
      seller {
        id
        name
        offer {
          availableQuantity
          discountPercentage
          formattedPrice
          formattedListPrice
          listPrice
          price
        }
      }
      store {
        slug
        name
        website
        verificationStatus {
          isVerified
          isTopSeller
        }
      }
      evaluatedShippingConditions {
        freeShipping
        conditions {
          minimumOrderAmount
        }
      }
    }
  }
`)

export const PAGE_FRAGMENT = gql(`
  fragment MarketplacePage on Pagination {
    firstPage
    lastPage
    previousPage
    nextPage
    currentPage
    totalPages
    totalResults
  }
`)
