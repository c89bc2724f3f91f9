import { gql } from '@kuvo/shared-bff-util-documents'

export {
  GetAutocompleteSuggestionDocument as GET_PRODUCT_SUGGESTIONS_QUERY,
  GetMarketplaceQuickFilterDocument as GET_MARKETPLACE_QUICK_FILTER,
  GetProductCategoriesTreeDocument as GET_PRODUCT_CATEGORIES_QUERY,
  GetStoreAutocompleteSuggestionDocument as GET_STORE_SUGGESTIONS_QUERY,
  GetTopSearchedTermsDocument as GET_SEARCH_TRENDS_QUERY,
  SearchStoresV2Document as GET_SEARCH_STORES_QUERY,
} from '@kuvo/shared-bff-util-documents'

export const GET_SEARCH_PRODUCTS_QUERY = gql(`
  query SearchProducts($searchProductsInput: SearchProductsInput!) {
    searchProducts(searchProductsInput: $searchProductsInput) {
      pagination {
        totalResults
        nextCursor
      }
      hits {
        ...FoundProductFields
        items {
          seller {
            offer {
              priceWithoutDiscount
              formattedPriceWithoutDiscount
            }
          }
          evaluatedShippingConditions {
            conditions {
              formattedMinimumOrderAmount
              maximumOrderAmount
            }
            isClientEligible
            isProductEligible
          }
          variations {
            label
            type
            value
          }
        }
      }
      searchContext {
        name
        iconUrl
        sourceType
        criteria {
          term
          sort
          filters {
            key
            value
          }
        }
      }
    }
  }
`)

export const GET_MARKETPLACE_FILTERS_QUERY = gql(`
  query GetMarketplaceFilters($getMarketplaceFiltersInput: GetMarketplaceFiltersInput!) {
    getMarketplaceFilters(getMarketplaceFiltersInput: $getMarketplaceFiltersInput) {
      categories {
        id
        name
        selected
        subCategories {
          id
          name
          selected
          subCategories {
            id
            name
            selected
          }
        }
      }
      priceRange {
        minPrice
        maxPrice
        selected {
          from
          to
        }
      }
      filters {
        name
        key
        values {
          count
          name
          value
          selected
        }
      }
    }
  }
`)

export const GET_MARKETPLACE_FILTER_SECTIONS = gql(`
  query GetMarketplaceFilterSections($getMarketplaceFiltersInput: GetMarketplaceFilterSectionsInput!) {
    getMarketplaceFilterSections(getMarketplaceFiltersInput: $getMarketplaceFiltersInput) {
      totalResults
      sections {
        id
        name
        type
        anySelected
        key
        placeholder
        values {
          count
          name
          value
          selected
        }
        filters {
          key
          name
          iconUrl
          values {
            value
            selected
          }
        }
        priceRange {
          minPrice
          maxPrice
          selected {
            from
            to
          }
        }
        categories {
          id
          name
          selected
          subCategories {
            id
            name
            selected
            subCategories {
              id
              name
              selected
            }
          }
        }
        options {
          key
          name
          selected
        }
      }
    }
  }
`)
