import { gql } from '@kuvo/shared-bff-util-documents'

export {
  GetIncentivesDocument as GET_INCENTIVES_QUERY,
  GetInitialCartInfoDocument as GET_INITIAL_CART_INFO_QUERY,
} from '@kuvo/shared-bff-util-documents'
export { ADDRESS_FIELDS_FRAGMENT, CART_FIELDS_FRAGMENT } from './fragments'

export const GET_CART_SUMMARY_QUERY = gql(`
  query GetCartV2($input: GetCartInputV2!) {
    getCartV2(input: $input) {
      cart {
        ...CartFields
      }
    }
  }
`)

export const GET_LIST_DEPARTMENTS_QUERY = gql(`
  query GetDepartments {
    listDepartments {
      departments {
        id
        name
      }
    }
  }
`)

export const GET_LIST_MUNICIPALITIES_QUERY = gql(`
  query GetMunicipalities($input: ListMunicipalitiesInput!) {
    listMunicipalities(listMunicipalitiesInput: $input) {
      municipalities {
        id
        name
        postalCode
      }
    }
  }
`)

export const GET_LIST_NEIGHBORHOODS_QUERY = gql(`
  query GetNeighborhoods($input: ListNeighborhoodsInput!) {
    listNeighborhoods(listNeighborhoodsInput: $input) {
      neighborhoods {
        code
        name
      }
    }
  }
`)

export const GET_LIST_STREET_PRINCIPAL_TYPES_QUERY = gql(`
  query GetStreetPrincipalTypes {
    listStreetPrincipalTypes {
      streetPrincipalTypes {
        name
        value
      }
    }
  }
`)

export const GET_PRODUCT_RECOMMENDATIONS_QUERY = gql(`
  query GetCheckoutClientProductRecommendations(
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

export const GET_SHIPPING_ADDRESSES_QUERY = gql(`
  query GetShippingAddresses {
    getShippingAddresses {
      addresses {
        ...AddressFields
      }
    }
  }
`)
