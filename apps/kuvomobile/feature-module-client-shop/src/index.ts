// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { Categories } from './Categories'
export { createShopStack } from './createShopStack'
export { Filters } from './Filters'
export { MarketplaceNavigator, marketplaceRoutes } from './MarketplaceNavigator'
export { SearchAndResults } from './SearchAndResults'
export { SuggestionsForYou } from './SuggestionsForYou'
