import { useAppSelector } from '@kuvo/feature-module-lending'
import { lendingDataOf } from './lendingDataOf'

/** The client's credit, for the shop's price ranges. */
export const usePreapprovalFilters = () => lendingDataOf(useAppSelector(({ lending }) => lending))
