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
        ...ProductCardFields
      }
      store {
        ...StoreCardFields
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
