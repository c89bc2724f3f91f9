// The library's door: one `export { Name } from './Name'` for each thing that others may use.

export type { LendingData } from '@kuvo/shared-state'
export { MARKETPLACE_FILTER_SOURCE } from '@kuvo/shared-state'
export { CartIconButton } from './components/cart/CartIconButton'
export { type HomeAction, handleMarketplaceHomeAction } from './hooks/home/handleMarketplaceHomeAction'
export { MarketplaceModuleComponents } from './MarketplaceModuleComponents'
export { MarketplaceModuleHooks } from './MarketplaceModuleHooks'
export { MarketplaceScreens } from './MarketplaceScreens'
export { openShopsFront } from './screens/openShopsFront'
export { vtexLogin } from './services/adapters/carts'
export { incentivesStore } from './state/incentivesStore'
export { marketplaceStore } from './state/marketplaceStore'
export { searchAndFiltersStore } from './state/searchAndFiltersStore'
