import { Linking } from 'react-native'

// A phone may deny knowing these although it opens them.
const alwaysOpened = /^(?:https?|mailto|tel|whatsapp):/

/** Hands an address to the system; what can't be opened goes to `fallback`. */
export async function openURLExternally(address: string, fallback?: (address: string) => unknown) {
  // iPhones reject the question for a scheme that the app hasn't declared.
  if (alwaysOpened.test(address) || (await Linking.canOpenURL(address).catch(() => false))) {
    try {
      await Linking.openURL(address)
      return
    } catch (error) {
      console.error(error)
    }
  }
  await fallback?.(address)
}
