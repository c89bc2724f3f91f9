import { MerchantProfileEntryScreen } from './MerchantProfileEntryScreen'
import { MerchantStores } from './stores/MerchantStores'

/** Each is evaluated when it is first opened. */
export const MerchantsModuleScreens = {
  get MerchantProfileScreen() {
    return MerchantProfileEntryScreen
  },
  get MerchantStores() {
    return MerchantStores
  },
}
