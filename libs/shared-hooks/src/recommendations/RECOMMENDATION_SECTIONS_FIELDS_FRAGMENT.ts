import { gql } from '@kuvo/shared-bff-util-documents'

export const RECOMMENDATION_SECTIONS_FIELDS_FRAGMENT = gql(`
  fragment RecommendationSectionsFields on RecommendationSection {
    id
    type
    pagination {
      hasMore
      nextCursor
      totalCount
    }
    failed
    items {
      id
      mainImageUrl
      secondaryImageUrl
      name
      action
      product {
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
              price
              formattedPrice
              listPrice
              formattedListPrice
              discountPercentage
              availableQuantity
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
      store {
        id
        slug
        name
        website
        category {
          name
        }
        logos {
          type
          url
        }
        oms {
          sellers {
            id
            name
          }
        }
      }
      criteria {
        term
        filters {
          key
          value
        }
      }
    }
  }
`)
