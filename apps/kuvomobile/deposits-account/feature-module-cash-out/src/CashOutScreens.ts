import { BankSelection } from './ach/BankSelection'
import { RecipientInfo } from './ach/RecipientInfo'
import { CashOutAmount } from './amount/CashOutAmount'
import { CashOutGmfInfo } from './amount/CashOutGmfInfo'
import { CashOutInsufficientFunds } from './amount/CashOutInsufficientFunds'
import { CashOutOriginAccount } from './amount/CashOutOriginAccount'
import { PsePaymentOtp } from './approvals/PsePaymentOtp'
import { RecurrentPaymentInfoModal } from './approvals/RecurrentPaymentInfoModal'
import { ThreeDsConfirmationOtp } from './approvals/ThreeDsConfirmationOtp'
import { KeyConfirmation } from './bre-b/KeyConfirmation'
import { KeyNotFound } from './bre-b/KeyNotFound'
import { KeyScan } from './bre-b/KeyScan'
import { KeySelection } from './bre-b/KeySelection'
import { CashOutCancellation } from './cancellation/CashOutCancellation'
import { CashOutConfirmation } from './confirmation/CashOutConfirmation'
import { CashOutAddFavorites } from './favorites/CashOutAddFavorites'
import { CashOutFavoriteAccounts } from './favorites/CashOutFavoriteAccounts'
import { FavoriteRecipientInfo } from './favorites/FavoriteRecipientInfo'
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
  get AchBankSelection() {
    return BankSelection
  },
  get AchRecipientInfo() {
    return RecipientInfo
  },
  get KeySelection() {
    return KeySelection
  },
  get KeyScan() {
    return KeyScan
  },
  get KeyConfirmation() {
    return KeyConfirmation
  },
  get CashOutFavoriteAccounts() {
    return CashOutFavoriteAccounts
  },
  get KeyNotFound() {
    return KeyNotFound
  },
  get CashOutAddFavorites() {
    return CashOutAddFavorites
  },
  get FavoriteRecipientInfo() {
    return FavoriteRecipientInfo
  },
  get PsePaymentOtp() {
    return PsePaymentOtp
  },
  get ThreeDsConfirmationOtp() {
    return ThreeDsConfirmationOtp
  },
  get RecurrentPaymentInfoModal() {
    return RecurrentPaymentInfoModal
  },
}
