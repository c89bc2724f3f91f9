import { ampli } from '@kuvo/data-access-analytics'
import type { Purchase, PurchasePackage } from './types'
import { getOrderStatus } from './utilities'

const screenName = 'PURCHASES'

/** A tracking plan may lack some of these. */
const plan: Partial<typeof ampli> = ampli

export const usePurchasesAmpliEvents = () => ({
  AMPLI_VIEW_SCREEN: ({ totalPurchases = 0 } = {}) => plan?.viewScreen?.({ screenName, totalPurchases }),
  AMPLI_VIEW_ERROR_SCREEN: ({ error }: { error?: string } = {}) => plan?.viewScreen?.({ screenName, error }),
  AMPLI_SELECT_EXPLORE_PRODUCTS: () => plan?.selectExploreProducts?.({ screenName, totalPurchases: 0 }),
  AMPLI_SELECT_PURCHASE_DETAIL: ({ purchaseInfo }: { purchaseInfo?: Purchase } = {}) => {
    const packages = purchaseInfo?.orders?.[0]?.packages ?? []
    plan?.selectPurchaseDetail?.({
      screenName,
      amountPaid: purchaseInfo?.financialModule?.totalAmount ?? undefined,
      applicationId: purchaseInfo?.applicationId ?? undefined,
      numberOfShipments: packages.length,
      orderStatus: getOrderStatus(packages),
    })
  },
  AMPLI_SELECT_PURCHASE_FILTERS: ({ channel }: { channel?: string } = {}) =>
    plan?.selectPurchaseFilters?.({ screenName, channel }),
  AMPLI_SELECT_DOWNLOAD_INVOICE: ({ allySlug }: { allySlug?: string | null } = {}) =>
    plan?.selectDownloadInvoice?.({ screenName, allySlug }),
  AMPLI_CONTACT_SUPPORT: ({ allySlug, orderStatus }: { allySlug?: string | null; orderStatus?: string | null } = {}) =>
    plan?.contactSupport?.({ screenName, allySlug, orderStatus }),
})

/** Of one parcel's own page. */
export const usePackageAmpliEvents = () => ({
  AMPLI_VIEW_SCREEN: ({ packageInfo, purchaseInfo }: { packageInfo?: PurchasePackage; purchaseInfo?: Purchase }) => {
    const { totalAmount, paymentMethod } = purchaseInfo?.financialModule ?? {}
    plan?.viewScreen?.({
      screenName: 'PURCHASE_DETAIL',
      amountPaid: totalAmount,
      orderId: purchaseInfo?.applicationId,
      paymentMethod,
      purchaseStatus: packageInfo?.deliveryDetails?.deliveryStatus ?? '',
      sellerName: packageInfo?.products?.ally?.name ?? '',
    })
  },
})
