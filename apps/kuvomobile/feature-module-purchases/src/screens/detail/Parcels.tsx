import { useVisitShop } from '@kuvo/shared-hooks'
import { FeatureMarketplaceRoutes } from '@kuvo/util-navigation'
import { Fragment } from 'react'
import { CardProduct } from '../../components/CardProduct'
import { DeliveryDetails } from '../../components/DeliveryDetails'
import { ShippingTracking } from '../../components/ShippingTracking'
import type { Purchase, PurchaseOrder } from '../../types'
import { ChatWith } from './ChatWith'

interface OrderProps {
  order: PurchaseOrder
  purchase: Purchase
  /** What has to go before another screen opens, such as a sheet. */
  onLeave?: () => void
}

/** Each parcel of an order: where it stands, and what lies in it. */
export function Parcels({ order, purchase, onLeave }: OrderProps) {
  const visitShop = useVisitShop()
  function openProduct(productId: string) {
    onLeave?.()
    visitShop(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL, { productId })
  }
  return order.packages?.map((packageInfo, index) => (
    <Fragment key={index}>
      <ShippingTracking packageInfo={packageInfo} purchaseInfo={purchase} />
      <CardProduct items={packageInfo.products?.items} onPress={openProduct} />
    </Fragment>
  ))
}

/** Where an order goes, and whom to ask about it. */
export function Receipt({ order, purchase, onLeave }: OrderProps) {
  const packages = order.packages ?? []
  const places = new Map(packages.map(({ deliveryDetails }) => [deliveryDetails?.address, deliveryDetails]))
  const sellers = new Map(
    packages.map((packageInfo) => {
      const merchant = packageInfo.products?.ally ?? purchase.ally
      return [merchant?.id, { merchant, packageInfo }]
    }),
  )
  return (
    <>
      {[...places].map(([address, details]) =>
        address ? <DeliveryDetails key={address} name={details?.recipientName} address={address} /> : null,
      )}
      {[...sellers].map(([id, about]) => (
        <ChatWith key={id} {...about} hasOthers={sellers.size > 1} purchase={purchase} onOpen={onLeave} />
      ))}
    </>
  )
}
