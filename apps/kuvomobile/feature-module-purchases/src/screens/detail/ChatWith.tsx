import { ChatEntryPoint } from '../../chat/ChatEntryPoint'
import { resolvePackageChatId } from '../../chat/resolvePackageChatId'
import { usePurchaseChatEntry } from '../../chat/usePurchaseChatEntry'
import type { Ally, Purchase, PurchasePackage } from '../../types'

interface ChatWithProps {
  purchase: Purchase
  merchant?: Ally | null
  packageInfo?: PurchasePackage
  /** There is a way to another merchant beside it. */
  hasOthers?: boolean
  /** What has to go first, such as a sheet. */
  onOpen?: () => void
}

/** The way to ask about a purchase, for whoever has it. */
export function ChatWith({ purchase, merchant, packageInfo, hasOthers, onOpen }: ChatWithProps) {
  const { isSelfServiceEnabled, title, openChat } = usePurchaseChatEntry()
  const purchaseId = purchase.applicationId
  const merchantId = merchant?.id
  if (!isSelfServiceEnabled || !purchaseId || !merchantId) return null
  function open(purchaseId: string, merchantId: string) {
    onOpen?.()
    openChat({ purchaseId, merchantId, packageInfo, chatId: resolvePackageChatId({ merchantId, purchase }) })
  }
  return (
    <ChatEntryPoint
      title={hasOthers ? `${title}: ${merchant.name}` : title}
      onPress={() => open(purchaseId, merchantId)}
    />
  )
}
