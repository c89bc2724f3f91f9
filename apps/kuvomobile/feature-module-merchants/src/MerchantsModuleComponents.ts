import { IncentivesBannerContainer } from '@kuvo/shared-feature-benefits'
import { BuyInPersonSection } from './components/BuyInPersonSection'
import { DiscountCard } from './components/DiscountCard'
import { LoadingState } from './components/LoadingState'
import { MerchantCategoryList } from './components/MerchantCategoryList'
import { MerchantDeal } from './components/MerchantDeal'
import { MerchantFooter } from './components/MerchantFooter'
import { MerchantHeader } from './components/MerchantHeader'
import { MerchantSubcategoryList } from './components/MerchantSubcategoryList'
import { StoreOptions } from './components/StoreOptions'
import { Dropdown } from './stores/components/Dropdown'
import { FindStoresBanner } from './stores/components/FindStoresBanner'
import { HeaderMerchant } from './stores/components/HeaderMerchant'
import { PhysicalStoreItem } from './stores/components/PhysicalStoreItem'
import { StoreDetails } from './stores/components/StoreDetails'
import { StoreFilter } from './stores/components/StoreFilter'
import { BrowserHeader } from './web/BrowserHeader'
import { WebRedirectionModal } from './web/WebRedirectionModal'

/** Parts of a merchant's pages, for whoever shows them elsewhere. */
export const MerchantsModuleComponents = {
  get MerchantHeader() {
    return MerchantHeader
  },
  get MerchantFooter() {
    return MerchantFooter
  },
  get MerchantDeal() {
    return MerchantDeal
  },
  get BuyInPersonSection() {
    return BuyInPersonSection
  },
  get DiscountCard() {
    return DiscountCard
  },
  get MerchantCategoryList() {
    return MerchantCategoryList
  },
  get MerchantSubcategoryList() {
    return MerchantSubcategoryList
  },
  get StoreOptions() {
    return StoreOptions
  },
  get StoreFilter() {
    return StoreFilter
  },
  get Dropdown() {
    return Dropdown
  },
  get PhysicalStoreItem() {
    return PhysicalStoreItem
  },
  get StoreDetails() {
    return StoreDetails
  },
  get LoadingState() {
    return LoadingState
  },
  get HeaderMerchant() {
    return HeaderMerchant
  },
  get FindStoresBanner() {
    return FindStoresBanner
  },
  get WebRedirectionModal() {
    return WebRedirectionModal
  },
  get BrowserHeader() {
    return BrowserHeader
  },
  get IncentivesBannerContainer() {
    return IncentivesBannerContainer
  },
}
