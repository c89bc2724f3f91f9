import { CashOutAmount } from './amount/CashOutAmount'
import { CashOutGmfInfo } from './amount/CashOutGmfInfo'
import { CashOutInsufficientFunds } from './amount/CashOutInsufficientFunds'
import { CashOutOriginAccount } from './amount/CashOutOriginAccount'
import { CashOutCancellation } from './cancellation/CashOutCancellation'
import { CashOutConfirmation } from './confirmation/CashOutConfirmation'
import { CashOutFeedback } from './feedback/CashOutFeedback'
import { InternalAccountNumber } from './internal/InternalAccountNumber'
import { CashOutMethods } from './methods/CashOutMethods'
import { CashOutStatus } from './status/CashOutStatus'

/** Each is evaluated when it is first opened. */
export const CashOutScreens = {
  get CashOutMethods() {
    return CashOutMethods
  },
  get InternalAccountNumber() {
    return InternalAccountNumber
  },
  get CashOutAmount() {
    return CashOutAmount
  },
  get CashOutOriginAccount() {
    return CashOutOriginAccount
  },
  get CashOutGmfInfo() {
    return CashOutGmfInfo
  },
  get CashOutInsufficientFunds() {
    return CashOutInsufficientFunds
  },
  get CashOutConfirmation() {
    return CashOutConfirmation
  },
  get CashOutCancellation() {
    return CashOutCancellation
  },
  get CashOutStatus() {
    return CashOutStatus
  },
  get CashOutFeedback() {
    return CashOutFeedback
  },
}
