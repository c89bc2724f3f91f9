import { gql } from '@kuvo/shared-bff-util-documents'

export {
  GetMarketplaceClientStoreRecommendationsDocument as GET_STORE_RECOMMENDATIONS_QUERY,
  GetMarketplaceStoreRecommendationsDocument as GET_SUGGESTIONS_FOR_YOU_STORES_QUERY,
} from '@kuvo/shared-bff-util-documents'

export const GET_PRODUCT_RECOMMENDATIONS_QUERY = gql(`
  query GetMarketplaceClientProductRecommendations(
    $getMarketplaceClientProductRecommendationsInput: GetMarketplaceClientProductRecommendationsInput!
  ) {
    getMarketplaceClientProductRecommendations(
      getMarketplaceClientProductRecommendationsInput: $getMarketplaceClientProductRecommendationsInput
    ) {
      products {
        ...ProductCardFields
      }
      pagination {
        ...PaginationFields
      }
    }
  }
`)

export const GET_CROSS_SELL_RECOMMENDATIONS = gql(`
  query GetMarketplaceCrossSellRecommendations(
    $getMarketplaceCrossSellRecommendationsInput: GetMarketplaceCrossSellRecommendationsInput!
  ) {
    getMarketplaceCrossSellRecommendations(
      getMarketplaceCrossSellRecommendationsInput: $getMarketplaceCrossSellRecommendationsInput
    ) {
      category
      products {
        ...ProductCardFields
      }
      pagination {
        ...PaginationFields
      }
    }
  }
`)

export const GET_CROSS_SELL_RECOMMENDATIONS_ALLY = gql(`
  query GetMarketplaceCrossSellRecommendationsByAlly(
    $getMarketplaceCrossSellRecommendationsByAllyInput: GetMarketplaceCrossSellRecommendationsByAllyInput!
  ) {
    getMarketplaceCrossSellRecommendationsByAlly(
      getMarketplaceCrossSellRecommendationsByAllyInput: $getMarketplaceCrossSellRecommendationsByAllyInput
    ) {
      category
      pagination {
        ...PaginationFields
      }
      products {
        ...ProductCardFields
        numberOfItems
        items {
          store {
            verificationStatus {
              highlightedQuality
              onTimeDelivery
              securePurchase
            }
          }
          evaluatedShippingConditions {
            isClientEligible
            isProductEligible
            conditions {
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

export const CROSS_SELL_RECOMMENDATIONS_KEYS_RESPONSE = {
  BY_ALLY: 'getMarketplaceCrossSellRecommendationsByAlly',
  DEFAULT: 'getMarketplaceCrossSellRecommendations',
} as const
