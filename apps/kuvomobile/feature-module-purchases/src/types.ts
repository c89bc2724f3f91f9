import type { GetClientPurchaseWithChatIdQuery, PurchaseFieldsFragment } from '@kuvo/shared-bff-util-documents'

export type { ChatMessage, ChatRow } from './chat/messages'
export { ChatRowType, parseChatMessage, parseConversation } from './chat/messages'

type Detail = NonNullable<NonNullable<GetClientPurchaseWithChatIdQuery['getClientPurchase']>['purchase']>
/** Any of its fields may be missing. The conversation's id only comes with a single purchase that was asked for it. */
export type Purchase = PurchaseFieldsFragment & Partial<Pick<Detail, 'chatId'>>
export type PurchaseOrder = NonNullable<Purchase['orders']>[number]
export type PurchasePackage = NonNullable<PurchaseOrder['packages']>[number]
export type PurchaseItem = NonNullable<NonNullable<PurchasePackage['products']>['items']>[number]
export type Ally = NonNullable<Purchase['ally']>

export const DeliveryStatus = {
  CONFIRMED: 'CONFIRMED',
  INVOICED: 'INVOICED',
  SHIPPED: 'SHIPPED',
  IN_TRANSIT: 'IN_TRANSIT',
  DELIVERED: 'DELIVERED',
  CANCELED: 'CANCELED',
  UNKNOWN: 'UNKNOWN',
} as const
export type DeliveryStatus = keyof typeof DeliveryStatus

/** How much of a purchase was cancelled. */
export const OrderStatus = { TOTAL: 'TOTAL', PARTIAL: 'PARTIAL' } as const

/** Whatever isn't paid in instalments is paid at once. */
export const PurchaseFinancialPaymentMethod = { BNPL: 'BNPL' } as const

export const PurchaseType = {
  MARKETPLACE: 'MARKETPLACE',
  KUVO_MARKETPLACE: 'KUVO_MARKETPLACE',
  E_COMMERCE: 'E_COMMERCE',
  NON_MARKETPLACE: 'NON_MARKETPLACE',
  IN_STORE: 'IN_STORE',
} as const
