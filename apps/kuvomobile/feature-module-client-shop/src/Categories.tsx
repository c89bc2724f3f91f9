import { MarketplaceModuleHooks, MarketplaceScreens } from '@kuvo/feature-module-marketplace'

export const Categories = () => (
  <MarketplaceScreens.Categories onSearchTermPress={MarketplaceModuleHooks.useCategorySearch()} />
)
