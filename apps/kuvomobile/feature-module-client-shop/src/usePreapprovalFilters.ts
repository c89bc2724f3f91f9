import type { SharedState } from '@kuvo/shared-state'
import { useSelector } from 'react-redux'
import { lendingDataOf } from './lendingDataOf'

/** The client's credit, for the shop's price ranges. */
export const usePreapprovalFilters = () => lendingDataOf(useSelector(({ lending }: SharedState) => lending))
