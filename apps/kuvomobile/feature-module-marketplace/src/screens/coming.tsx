import type { LendingData } from '@kuvo/shared-state'
import { ComingPage } from './ComingPage'

// Each takes what the finished screen will take.

type WithCredit = { lendingData: Partial<LendingData> }

export const FiltersScreen = (_: WithCredit) => <ComingPage name="filters" />
export const SearchResultsScreen = (_: WithCredit) => <ComingPage name="search" />
export const ProductDetail = () => <ComingPage name="product" />
export const Products = () => <ComingPage name="products" />
export const Cart = () => <ComingPage name="cart" />
export const IncentivesAwareness = () => <ComingPage name="incentives" />
export const LiveShoppingV2 = () => <ComingPage name="live-shopping" />
export const LandingPage = () => <ComingPage name="landing-page" />

/** `useFetchMerchantList` finds the logos of the merchants on a banner. */
type Suggestions = { context: { useFetchMerchantList: (slugs: { merchantSlugList: string[] }) => unknown } }
export const SuggestionsForYou = (_: Suggestions) => <ComingPage name="suggestions" />
