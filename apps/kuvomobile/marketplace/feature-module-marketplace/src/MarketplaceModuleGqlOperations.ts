import { GET_PRODUCT_DETAIL_QUERY, UPDATE_MARKETING_PREFERENCES_MUTATION } from '@kuvo/feature-module-product'

/** The shop's operations that other features send by themselves. */
export const MarketplaceModuleGqlOperations = {
  get GET_PRODUCT_DETAIL_QUERY() {
    return GET_PRODUCT_DETAIL_QUERY
  },
  get UPDATE_MARKETING_PREFERENCES_MUTATION() {
    return UPDATE_MARKETING_PREFERENCES_MUTATION
  },
}
