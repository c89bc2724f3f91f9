// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { createPurchasesScreens } from './createPurchasesScreens'
export { PurchasesModuleAdapters } from './PurchasesModuleAdapters'
export { PurchasesModuleComponents } from './PurchasesModuleComponents'
export { PurchasesModuleGqlOperations } from './PurchasesModuleGqlOperations'
export { PurchasesModuleHooks } from './PurchasesModuleHooks'
export { PurchasesModuleNavigation } from './PurchasesModuleNavigation'
export { PurchasesScreens } from './PurchasesScreens'
export {
  type Ally,
  type ChatMessage,
  type ChatRow,
  ChatRowType,
  DeliveryStatus,
  OrderStatus,
  type Purchase,
  PurchaseFinancialPaymentMethod,
  type PurchaseItem,
  type PurchaseOrder,
  type PurchasePackage,
  PurchaseType,
  parseChatMessage,
  parseConversation,
} from './types'
