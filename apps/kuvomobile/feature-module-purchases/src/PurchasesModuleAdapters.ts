/*
 * Gathers the calls for purchases and for their chat in one object.
 */
import { getConversation, initiateChat, sendMessage } from './chat/adapters'
import { getPurchase, getPurchases } from './data/adapters'

export const PurchasesModuleAdapters = { getPurchases, getPurchase, initiateChat, sendMessage, getConversation }
