/*
 * Declares the purchase events; for a purchase's detail only the screen is required.
 */
import { event } from './event'

export const purchaseEvents = {
  contactSupport: event(),
  selectDownloadInvoice: event(),
  selectPurchaseDetail: event<{
    /**
     * The amount is text, the number of shipments a number.
     */
    screenName: string
    amountPaid?: string
    applicationId?: string
    numberOfShipments?: number
    orderStatus?: string
  }>(),
  selectPurchaseFilters: event(),
}
