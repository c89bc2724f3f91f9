import { MarketplaceScreens } from '@kuvo/feature-module-marketplace'

/** Nobody knows a guest's credit. */
const lendingData = {}

export const Filters = () => <MarketplaceScreens.FiltersScreen lendingData={lendingData} />
