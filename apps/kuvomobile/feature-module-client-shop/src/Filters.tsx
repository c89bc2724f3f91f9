import { MarketplaceScreens } from '@kuvo/feature-module-marketplace'
import { usePreapprovalFilters } from './usePreapprovalFilters'

export const Filters = () => <MarketplaceScreens.FiltersScreen lendingData={usePreapprovalFilters()} />
