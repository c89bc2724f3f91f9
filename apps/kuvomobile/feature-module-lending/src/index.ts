export type { ClientData } from './state/lendingSlice'
export { lendingSlice, lendingStore } from './state/lendingSlice'
export type { RootState } from './state/store'
export { useAppDispatch, useAppSelector } from './state/store'
