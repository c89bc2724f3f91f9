import { getOpenIntentions, type OpenIntention } from '@kuvo/data-access-graphql'

/** Under these purposes the app remembers purchases that are being paid, and money that is being lent. */
export const PURCHASE = 'purchase'
export const CASH_ADVANCE = 'cash-advance-payout'

const purposes: readonly string[] = [PURCHASE, CASH_ADVANCE]

export type OpenPurchase = OpenIntention<{
  processId: string
  /** Begun by a shop's code, not from the cart. */
  isAtTill?: boolean
}>

/** All that was pressed in one process and hasn't been told yet. */
export const openPurchasesOf = async (processId: string) =>
  (await getOpenIntentions()).filter(
    (intention): intention is OpenPurchase =>
      purposes.includes(intention.purpose) && (intention as OpenPurchase).note?.processId === processId,
  )
