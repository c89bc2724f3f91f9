import { getOpenIntentions, type OpenIntention } from '@kuvo/data-access-graphql'

/** Under this purpose the app remembers purchases that are being paid. */
export const PURCHASE = 'purchase'

export type OpenPurchase = OpenIntention<{ processId: string }>

/** All that was pressed in one purchase and hasn't been told yet. */
export const openPurchasesOf = async (processId: string) =>
  (await getOpenIntentions()).filter(
    (intention): intention is OpenPurchase =>
      intention.purpose === PURCHASE && (intention as OpenPurchase).note?.processId === processId,
  )
