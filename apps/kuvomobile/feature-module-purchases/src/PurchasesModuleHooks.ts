/*
 * Gathers the hooks of purchases. Of these, usePurchaseChat throws unless a PurchaseChatProvider
 * stands above the component that calls it.
 */
import { usePurchaseChat } from './chat/PurchaseChatProvider'
import { usePurchaseChatEntry } from './chat/usePurchaseChatEntry'
import { useFetchPurchase, useFetchPurchases } from './data/usePurchases'
import { usePurchasesAmpliEvents } from './events'

export const PurchasesModuleHooks = {
  useFetchPurchases,
  useFetchPurchase,
  usePurchaseChat,
  usePurchaseChatEntry,
  usePurchasesAmpliEvents,
}
