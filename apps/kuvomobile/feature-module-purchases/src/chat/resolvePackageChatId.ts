import type { Purchase } from '../types'

/** The server knows one conversation of a purchase: with its merchant. With another seller a new one begins. */
export const resolvePackageChatId = ({ merchantId, purchase }: { merchantId?: string | null; purchase: Purchase }) =>
  merchantId && merchantId === purchase.ally?.id ? (purchase.chatId ?? undefined) : undefined
