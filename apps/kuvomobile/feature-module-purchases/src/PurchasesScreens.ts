/*
 * Offers the screens through getters, so that an import is touched only on reading its property.
 * The stack navigator keeps to this by passing getComponent functions that read from here.
 */
import { PurchaseDetailScreen } from './screens/detail/PurchaseDetailScreen'
import { PurchasesScreen } from './screens/earlier/PurchasesScreen'
import { PurchasesV2Screen } from './screens/list/PurchasesV2Screen'
import { PackageDetailScreen } from './screens/PackageDetailScreen'
import { PurchaseChatScreen } from './screens/PurchaseChatScreen'
import { PurchasesPlaceholderScreen } from './screens/PurchasesPlaceholderScreen'

/** Each is read at its first visit. */
export const PurchasesScreens = {
  get PackageDetailScreen() {
    return PackageDetailScreen
  },
  get PurchaseChatScreen() {
    return PurchaseChatScreen
  },
  // This one, not PurchasesV2Screen, is what the stack navigator shows on its main route.
  get PurchasesScreen() {
    return PurchasesScreen
  },
  get PurchasesV2Screen() {
    return PurchasesV2Screen
  },
  get PurchasesPlaceholderScreen() {
    return PurchasesPlaceholderScreen
  },
  get PurchaseDetailScreen() {
    return PurchaseDetailScreen
  },
}
