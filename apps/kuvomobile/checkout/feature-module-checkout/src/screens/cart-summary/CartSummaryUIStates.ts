import { EmptyState } from './states/EmptyState'
import { ErrorState } from './states/ErrorState'
import { LoadingState } from './states/LoadingState'
import { OptimalState } from './states/OptimalState'

export const CartSummaryUIStates = { EmptyState, ErrorState, LoadingState, OptimalState }
