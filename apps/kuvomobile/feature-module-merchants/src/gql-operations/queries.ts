import { gql } from '@kuvo/shared-bff-util-documents'

export {
  GetMerchantProfileListDocument as GET_MERCHANT_PROFILE_LIST_DATA_QUERY,
  GetStoreLocationsDocument as GET_STORE_LOCATIONS_QUERY,
  SearchStoresDocument as GET_SEARCH_STORE_BY_NAME_QUERY,
} from '@kuvo/shared-bff-util-documents'

export const GET_MARKETPLACE_MERCHANT_PROFILE_PRODUCT_RECOMMENDATIONS_QUERY = gql(`
  query getMarketplaceMerchantProfileProductRecommendations(
    $getMarketplaceMerchantProfileProductRecommendationsInput: GetMarketplaceMerchantProfileProductRecommendationsInput!
  ) {
    getMarketplaceMerchantProfileProductRecommendations(
      getMarketplaceMerchantProfileProductRecommendationsInput: $getMarketplaceMerchantProfileProductRecommendationsInput
    ) {
      products {
        ...ProductCardFields
        items {
          evaluatedShippingConditions {
            conditions {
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
      pagination {
        firstPage
        lastPage
        previousPage
        nextPage
        currentPage
        totalPages
        totalResults
      }
    }
  }
`)

export const GET_MERCHANT_PROFILE_STORE_RECOMMENDATIONS_QUERY = gql(`
  query GetMarketplaceMerchantProfileStoreRecommendations(
    $getMarketplaceMerchantProfileStoreRecommendationsInput: GetMarketplaceMerchantProfileStoreRecommendationsInput!
  ) {
    getMarketplaceMerchantProfileStoreRecommendations(
      getMarketplaceMerchantProfileStoreRecommendationsInput: $getMarketplaceMerchantProfileStoreRecommendationsInput
    ) {
      stores {
        ...StoreCardFields
      }
      pagination {
        firstPage
        lastPage
        previousPage
        nextPage
        currentPage
        totalPages
        totalResults
      }
    }
  }
`)

/** For the page in its older form. */
export const GET_MERCHANT_PROFILE_DATA_QUERY = gql(`
  query getMerchantProfile($getMerchantProfileBySlugInput: GetMerchantProfileBySlugInput!) {
    getMerchantProfile(getMerchantProfileBySlugInput: $getMerchantProfileBySlugInput) {
      profile {
        slug
        description
        name
        website
        logoUrl
        productsQuantity
        deals {
          id
          upTo
          endDate
          startDate
          imageUrl
          url
          percentage
        }
        categories {
          slug
          name
          vtexCategories {
            id
            name
            filters {
              key
              value
            }
          }
          subCategories {
            slug
            name
            vtexCategories {
              id
              name
              filters {
                key
                value
              }
            }
          }
        }
        config {
          zureZovaActive
          hasBnpl
          hasBnpn
          hasRewards
          marketplaceActive
        }
        isNew
        allyBenefits {
          freeShipping {
            minimumOrderAmount
            minimumOrderAmountV2
            formattedMinimumOrderAmountV2
            freeShippingForAllProducts
          }
          discount {
            maximumDiscount
          }
          verificationStatus {
            isVerified
            isTopSeller
          }
        }
      }
    }
  }
`)

export const GET_MERCHANT_PROFILE_QUERY = gql(`
  query getMerchantProfileV3($getMerchantProfileBySlugV3Input: GetMerchantProfileBySlugV3Input!) {
    getMerchantProfileV3(getMerchantProfileBySlugV3Input: $getMerchantProfileBySlugV3Input) {
      profile {
        slug
        name
        website
        logoUrl
        coverUrl
        isFavorite
        productsQuantity
        categories {
          slug
          name
        }
        config {
          zureZovaActive
          marketplaceActive
        }
        allyBenefits {
          freeShipping {
            formattedMinimumOrderAmountV2
            freeShippingForAllProducts
          }
          discount {
            maximumDiscount
          }
          verificationStatus {
            isVerified
          }
        }
        chipFilters {
          name
          icon
          filters {
            key
            value
          }
        }
      }
    }
  }
`)

export const GET_MERCHANT_PRODUCTS_QUERY = gql(`
  query SearchMerchantProducts($searchProductsInput: SearchProductsInput!) {
    searchProducts(searchProductsInput: $searchProductsInput) {
      hits {
        ...ProductCardFields
      }
      pagination {
        totalResults
      }
      searchContext {
        name
      }
    }
  }
`)
