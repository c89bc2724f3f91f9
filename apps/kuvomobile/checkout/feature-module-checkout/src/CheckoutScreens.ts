import { AccountValidationScreen } from './screens/account-validation/AccountValidationScreen'
import { AddressManagementFormScreen } from './screens/addresses/form/AddressManagementFormScreen'
import { AddressManagementScreen } from './screens/addresses/list/AddressManagementScreen'
import { CartSummaryScreen } from './screens/cart-summary/CartSummaryScreen'
import { CartCheckoutScreen } from './screens/originations/CartCheckoutScreen'
import { PurchaseSummaryScreen } from './screens/purchase-summary/PurchaseSummaryScreen'

/** The checkout's screens. Each is evaluated when it is first opened. */
export const CheckoutScreens = {
  get CartSummaryScreen() {
    return CartSummaryScreen
  },
  get PurchaseSummaryScreen() {
    return PurchaseSummaryScreen
  },
  get CartCheckoutScreen() {
    return CartCheckoutScreen
  },
  get AccountValidationScreen() {
    return AccountValidationScreen
  },
  get AddressManagementScreen() {
    return AddressManagementScreen
  },
  get AddressManagementFormScreen() {
    return AddressManagementFormScreen
  },
}
