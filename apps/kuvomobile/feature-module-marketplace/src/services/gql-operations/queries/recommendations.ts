/*
 * Holds the queries for recommended products and stores, and for cross-sell carousels, together
 * with the keys needed to use the two cross-sell queries interchangeably. Product lists are built
 * from the shared card and page fragments, passed on from here as well. The store queries are
 * ready-made documents under local names.
 */
import { gql } from '@kuvo/shared-bff-util-documents'

export {
  GetMarketplaceClientStoreRecommendationsDocument as GET_STORE_RECOMMENDATIONS_QUERY,
  GetMarketplaceStoreRecommendationsDocument as GET_SUGGESTIONS_FOR_YOU_STORES_QUERY,
} from '@kuvo/shared-bff-util-documents'
export { PAGE_FRAGMENT, PRODUCT_CARD_FRAGMENT } from '../fragments/cards'

/**
 * The input is required, and it is named after the field in full, so the variables need that same
 * long key.
 */
export const GET_PRODUCT_RECOMMENDATIONS_QUERY = gql(`
  query GetMarketplaceClientProductRecommendations(
    $getMarketplaceClientProductRecommendationsInput: GetMarketplaceClientProductRecommendationsInput!
  ) {
    getMarketplaceClientProductRecommendations(
      getMarketplaceClientProductRecommendationsInput: $getMarketplaceClientProductRecommendationsInput
    ) {
      products {
        ...MarketplaceProductCard
      }
      pagination {
        ...MarketplacePage
      }
    }
  }
`)

/**
 * Goes with the DEFAULT keys below. Besides the products it returns one category for the whole
 * list, which the plain recommendations don't.
 */
export const GET_CROSS_SELL_RECOMMENDATIONS = gql(`
  query GetMarketplaceCrossSellRecommendations(
    $getMarketplaceCrossSellRecommendationsInput: GetMarketplaceCrossSellRecommendationsInput!
  ) {
    getMarketplaceCrossSellRecommendations(
      getMarketplaceCrossSellRecommendationsInput: $getMarketplaceCrossSellRecommendationsInput
    ) {
      category
      products {
        ...MarketplaceProductCard
      }
      pagination {
        ...MarketplacePage
      }
    }
  }
`)

/**
 * Goes with the BY_ALLY keys below. The products are written out instead of spreading
 * MarketplaceProductCard because more is asked of them: numberOfItems, further marks of the store,
 * and shipping eligibility with its dates and places. All fields of the card are repeated here, so
 * a field added to that fragment has to be added here too, or these cards will lack it.
 */
export const GET_CROSS_SELL_RECOMMENDATIONS_ALLY = gql(`
  query GetMarketplaceCrossSellRecommendationsByAlly(
    $getMarketplaceCrossSellRecommendationsByAllyInput: GetMarketplaceCrossSellRecommendationsByAllyInput!
  ) {
    getMarketplaceCrossSellRecommendationsByAlly(
      getMarketplaceCrossSellRecommendationsByAllyInput: $getMarketplaceCrossSellRecommendationsByAllyInput
    ) {
      category
      pagination {
        ...MarketplacePage
      }
      products {
        id
        category
        brand {
          id
          name
        }
        isFavorite
        numberOfItems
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
              highlightedQuality
              onTimeDelivery
              securePurchase
            }
          }
          evaluatedShippingConditions {
            freeShipping
            isClientEligible
            isProductEligible
            conditions {
              minimumOrderAmount
              formattedMinimumOrderAmount
              maximumOrderAmount
              validUntil
              includedLocations {
                cities {
                  name
                }
                department {
                  name
                  citiesCount
                }
              }
              excludedLocations {
                cities {
                  name
                }
                department {
                  name
                  citiesCount
                }
              }
            }
          }
        }
      }
    }
  }
`)

/** Which variable a carousel fills and which field it reads: for the products of one merchant, or of all. */
export const CROSS_SELL_RECOMMENDATIONS_KEYS_INPUT = {
  BY_ALLY: 'getMarketplaceCrossSellRecommendationsByAllyInput',
  DEFAULT: 'getMarketplaceCrossSellRecommendationsInput',
} as const

/**
 * Each value is the matching input key without its Input ending. Query, variable and response
 * field must be taken under the same key: the BY_ALLY input sent with the DEFAULT query leaves a
 * required variable empty, and the wrong response key reads undefined. The const assertion keeps
 * the exact names as types, so they can index a typed answer.
 */
export const CROSS_SELL_RECOMMENDATIONS_KEYS_RESPONSE = {
  BY_ALLY: 'getMarketplaceCrossSellRecommendationsByAlly',
  DEFAULT: 'getMarketplaceCrossSellRecommendations',
} as const
