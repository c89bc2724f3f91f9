import { MarketplaceScreens } from '@kuvo/feature-module-marketplace'

/** Nobody knows a guest's credit. */
const lendingData = {}

export const SearchResults = () => <MarketplaceScreens.SearchResultsScreen lendingData={lendingData} />
