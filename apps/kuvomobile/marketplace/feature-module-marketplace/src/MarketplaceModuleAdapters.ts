import { getProductDetail } from '@kuvo/feature-module-product'

/** What other features read from the shop's server by themselves. */
export const MarketplaceModuleAdapters = {
  get getProductDetail() {
    return getProductDetail
  },
}
