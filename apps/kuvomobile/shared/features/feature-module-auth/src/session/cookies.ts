import CookieManager from '@preeternal/react-native-cookie-manager'

/** Empties the phone's cookie store, the web views' included. */
export const clearCookies = () => CookieManager.clearAllStores()
