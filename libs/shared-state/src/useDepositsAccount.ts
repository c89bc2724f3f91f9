import { useSelector } from 'react-redux'
import type { DepositsState } from './slices/deposits'

export const useDepositsAccount = () => useSelector((state: { deposits: DepositsState }) => state.deposits)
