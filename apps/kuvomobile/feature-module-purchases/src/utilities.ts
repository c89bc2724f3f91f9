import { TemporaryColors } from '@kuvo/ui-components'
import { colors, IconName } from '@kuvo/ui-kit'
import { dayOf, isLate } from './parcel'
import { DeliveryStatus, type Purchase, type PurchasePackage, PurchaseType } from './types'

const { MARKETPLACE, KUVO_MARKETPLACE, E_COMMERCE, NON_MARKETPLACE, IN_STORE } = PurchaseType

type Kind = Pick<Purchase, 'type' | 'ally'>

const isMarketplace = ({ type }: Pick<Purchase, 'type'>) => type === MARKETPLACE || type === KUVO_MARKETPLACE

const isOutside = ({ type, ally }: Kind, ending: string) =>
  type === NON_MARKETPLACE && (ally?.slug?.endsWith(ending) ?? false)

const tabs: Record<string, (purchase: Kind) => boolean> = {
  marketplace: isMarketplace,
  online: (purchase) => purchase.type === E_COMMERCE || isOutside(purchase, '-ecommerce'),
  physical: (purchase) => purchase.type === IN_STORE || isOutside(purchase, '-online'),
}

export const filterPurchasesByTab = <Each extends Kind>(purchases: Each[] | null | undefined, tab: string): Each[] =>
  (purchases ?? []).filter((Object.hasOwn(tabs, tab) && tabs[tab]) || (() => true))

type TitleState = 'title-state-marketplace' | 'title-state-online' | 'title-state-physical'

/** Where a purchase was made, in words; empty for a kind that nobody knows. */
export function getTitleState(purchase: Kind, t: (key: TitleState) => string) {
  const { type } = purchase
  if (isMarketplace(purchase)) return t('title-state-marketplace')
  if (type === E_COMMERCE || isOutside(purchase, '-ecommerce')) return t('title-state-online')
  return type === IN_STORE || type === NON_MARKETPLACE ? t('title-state-physical') : ''
}

type Status = string | null | undefined

const looks: Record<DeliveryStatus, { color: string; chip: [palette: keyof typeof colors, border: 200 | 300] }> = {
  CONFIRMED: { color: TemporaryColors.ColorBackgroundConfirmed, chip: ['kuvo', 200] },
  INVOICED: { color: TemporaryColors.ColorBackgroundConfirmed, chip: ['purple', 300] },
  SHIPPED: { color: TemporaryColors.ColorBackgroundShipped, chip: ['purple', 300] },
  IN_TRANSIT: { color: TemporaryColors.ColorBackgroundInTransit, chip: ['aqua', 200] },
  DELIVERED: { color: TemporaryColors.ColorBackgroundDelivered, chip: ['green', 200] },
  CANCELED: { color: TemporaryColors.ColorBackgroundCanceled, chip: ['red', 300] },
  UNKNOWN: { color: TemporaryColors.CyanTextBrandColor, chip: ['neutral', 200] },
}
const lookOf = (status: Status) =>
  looks[status && Object.hasOwn(looks, status) ? (status as DeliveryStatus) : 'UNKNOWN']

export const getShippingStatusColor = (status: Status) => lookOf(status).color

export function getShipmentStatusChipColors(status: Status) {
  const [name, border] = lookOf(status).chip
  const palette = colors[name]
  return { bgColor: palette[100], borderColor: palette[border], textColor: palette[700] }
}

/** What a date means for a parcel that stands there. */
export function getShippingEstimatedDate(date: string, status: Status) {
  switch (status) {
    case DeliveryStatus.CONFIRMED:
    case DeliveryStatus.INVOICED:
    case DeliveryStatus.SHIPPED:
    case DeliveryStatus.IN_TRANSIT:
      return `Entrega estimada: ${date}`
    case DeliveryStatus.DELIVERED:
      return `Entregado el ${date}`
    case DeliveryStatus.CANCELED:
      return `Cancelado el ${date}`
    default:
      return ''
  }
}

/** The day that matters now, in words. One that has gone by is no estimate any more. */
export function dayTextOf(parcel: PurchasePackage) {
  const day = dayOf(parcel)
  const text = day && getShippingEstimatedDate(day, parcel.deliveryDetails?.deliveryStatus)
  return text && isLate(parcel) ? `Debía llegar el ${day}` : text
}

/** Where the parcels of an order stand, each state once. */
export const getOrderStatus = (packages: PurchasePackage[]) =>
  [...new Set(packages.flatMap(({ deliveryDetails }) => deliveryDetails?.deliveryStatus ?? []))].join(', ')

/** "https://www.casa-lluvia.example/tienda" → "casa-lluvia.example" */
export const parseSellerUrl = ({ url }: { url?: string | null }) =>
  (url ?? '')
    .replace(/^https?:\/\//i, '')
    .replace(/^www\./i, '')
    .replace(/[/?#].*$/, '')

interface Variation {
  name?: string | null
  value?: string | null
}

/** "Talla: 38 | Color: Azul" */
export const formatPackageItemMetadata = ({ metadata }: { metadata?: Variation[] | null }) =>
  (metadata ?? []).flatMap(({ name, value }) => (name && value ? `${name}: ${value}` : [])).join(' | ')

export function getIconType(tab: string) {
  if (tab === 'marketplace') return IconName.ShoppingCart
  if (tab === 'online') return IconName.Globe
  return tab === 'physical' ? IconName.Storefront : IconName.Basket
}

/** People read the end of a purchase's id out to whoever helps them. */
export const shortIdOf = ({ applicationId }: Pick<Purchase, 'applicationId'>) => `#${applicationId?.slice(-6) ?? ''}`

export const packagesOf = ({ orders }: Pick<Purchase, 'orders'>) =>
  (orders ?? []).flatMap(({ packages }) => packages ?? [])
