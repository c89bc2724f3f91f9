import type { LendingData } from '@kuvo/shared-state'
import { ComingPage } from './ComingPage'

// Each takes what the finished screen will take.

type WithCredit = { lendingData: Partial<LendingData> }

export const SearchResultsScreen = (_: WithCredit) => <ComingPage name="search" />
export const Favorites = () => <ComingPage name="favorites" />
export const MerchantProfile = () => <ComingPage name="merchant" />
