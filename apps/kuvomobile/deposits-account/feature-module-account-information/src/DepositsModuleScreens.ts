import { AccountDetails } from './account/AccountDetails'
import { Withdrawals } from './account/Withdrawals'
import { InfoAccount } from './information/InfoAccount'
import { InfoModal } from './information/InfoModal'
import { Welcome } from './information/Welcome'
import { TransactionDetails } from './movement/TransactionDetails'
import { TransactionReceipt } from './receipt/TransactionReceipt'

/** Each is evaluated when it is first opened. */
export const DepositsModuleScreens = {
  get AccountDetails() {
    return AccountDetails
  },
  get Withdrawals() {
    return Withdrawals
  },
  get TransactionDetails() {
    return TransactionDetails
  },
  get TransactionReceipt() {
    return TransactionReceipt
  },
  get InfoModal() {
    return InfoModal
  },
  get InfoAccount() {
    return InfoAccount
  },
  get Welcome() {
    return Welcome
  },
}
