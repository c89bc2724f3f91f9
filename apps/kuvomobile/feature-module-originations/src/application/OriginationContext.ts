import { createContext } from 'react'
import type { PollingResult } from './polling'

export interface OriginationContextValue {
  applicationId: string
  setApplicationId: (id: string) => void
  /** Opens the application. It lives in memory only. */
  kuvoToken: string
  setKuvoToken: (token: string) => void
  /** What they have written about themselves on this visit, so that it can be read again. */
  userInfo: Record<string, unknown> | null
  setUserInfo: (info: Record<string, unknown> | null) => void
  /** What they have asked for on this visit. */
  amount: string
  setAmount: (amount: string) => void
  /** The application is being begun, or taken up again. */
  isLoading: boolean
  setIsLoading: (isLoading: boolean) => void
  /** Whether the server is being asked where to go on. */
  isPollingActive: boolean
  setIsPollingActive: (isActive: boolean) => void
  reset: () => void
  data: PollingResult | null
  isFetching: boolean
  /** Back to the purchase that they need the credit for, else home. */
  handleExit: () => void
  isForPurchase: boolean
  error: Error | null
  /** Asks once where the application stands: what failed may have arrived all the same. */
  lookAgain: () => unknown
}

const nothing = () => {}

export const OriginationContext = createContext<OriginationContextValue>({
  applicationId: '',
  setApplicationId: nothing,
  kuvoToken: '',
  setKuvoToken: nothing,
  userInfo: null,
  setUserInfo: nothing,
  amount: '',
  setAmount: nothing,
  isLoading: false,
  setIsLoading: nothing,
  isPollingActive: false,
  setIsPollingActive: nothing,
  reset: nothing,
  data: null,
  isFetching: false,
  handleExit: nothing,
  isForPurchase: false,
  error: null,
  lookAgain: nothing,
})
