import { CashInAmount } from './screens/CashInAmount/CashInAmount'
import { CashInCancellation } from './screens/CashInCancellation/CashInCancellation'
import { CashInConfirmation } from './screens/CashInConfirmation/CashInConfirmation'
import { CashInFeedback } from './screens/CashInFeedback/CashInFeedback'
import { CashInLoading } from './screens/CashInLoading/CashInLoading'
import { CashInMethod } from './screens/CashInMethod/CashInMethod'
import { CashInPseEmbedded } from './screens/CashInPseEmbedded/CashInPseEmbedded'
import { CashInPseForm } from './screens/CashInPseForm/CashInPseForm'
import { NoRegisteredKeys } from './screens/NoRegisteredKeys/NoRegisteredKeys'
import { ShareQr } from './screens/ShareQr/ShareQr'

/** Each is evaluated when it is first opened. */
export const Screens = {
  get CashInMethod() {
    return CashInMethod
  },
  get CashInAmount() {
    return CashInAmount
  },
  get CashInPseForm() {
    return CashInPseForm
  },
  get CashInConfirmation() {
    return CashInConfirmation
  },
  get CashInPseEmbedded() {
    return CashInPseEmbedded
  },
  get CashInLoading() {
    return CashInLoading
  },
  get CashInFeedback() {
    return CashInFeedback
  },
  get CashInCancellation() {
    return CashInCancellation
  },
  get ShareQr() {
    return ShareQr
  },
  get NoRegisteredKeys() {
    return NoRegisteredKeys
  },
}
