import { MarketplaceScreens } from '@kuvo/feature-module-marketplace'
import { usePreapprovalFilters } from './usePreapprovalFilters'

export const SearchAndResults = () => <MarketplaceScreens.SearchResultsScreen lendingData={usePreapprovalFilters()} />
