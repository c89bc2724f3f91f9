import { DateFormats, daysRemaining, getFormattedDate } from '@kuvo/util-dates'
import { DeliveryStatus, type PurchasePackage } from './types'

/** The steps that every parcel takes. "In transit" lies between the last two. */
export const STEPS = [
  DeliveryStatus.CONFIRMED,
  DeliveryStatus.INVOICED,
  DeliveryStatus.SHIPPED,
  DeliveryStatus.DELIVERED,
] as const

const placeOf = (status: string | null | undefined) =>
  status === DeliveryStatus.IN_TRANSIT ? 2.5 : (STEPS as readonly unknown[]).indexOf(status)

/** How far a parcel has come: 0 to 3, a half between two steps. One that was cancelled or lost stays where it was. */
export function progressOf({ deliveryDetails, statusTimeline }: PurchasePackage) {
  const place = placeOf(deliveryDetails?.deliveryStatus)
  return place >= 0 ? place : Math.max(-1, ...(statusTimeline ?? []).map(({ status }) => placeOf(status)))
}

const hasArrived = ({ deliveryDetails }: PurchasePackage) =>
  deliveryDetails?.deliveryStatus === DeliveryStatus.DELIVERED

/** Nothing more happens to it. */
const isOver = (parcel: PurchasePackage) =>
  hasArrived(parcel) || parcel.deliveryDetails?.deliveryStatus === DeliveryStatus.CANCELED

/**
 * The one that tells how several stand: as long as something is still to come, they haven't arrived, and only when
 * nothing has arrived were they cancelled.
 */
export const tellingOf = (packages: PurchasePackage[]) =>
  packages.find((parcel) => !isOver(parcel)) ?? packages.find(hasArrived) ?? packages[0]

/** The day that matters now: when it arrives, or when it ended. Empty when nobody knows it. */
export function dayOf(parcel: PurchasePackage, format: keyof typeof DateFormats = 'DAY_AND_MONTH') {
  const { deliveredDate, lastChange, estimatedArrivalDate } = parcel.deliveryDetails ?? {}
  return getFormattedDate(isOver(parcel) ? deliveredDate || lastChange : estimatedArrivalDate, DateFormats[format])
}

/** The day for which it was promised is over, and it hasn't come. */
export function isLate(parcel: PurchasePackage) {
  const day = parcel.deliveryDetails?.estimatedArrivalDate
  return Boolean(day) && !isOver(parcel) && daysRemaining(day) === undefined
}

/** Who brings it, as far as they have said. */
export function courierOf({ statusTimeline, deliveryDetails }: PurchasePackage) {
  const sent = statusTimeline?.findLast(({ data }) => data?.trackingNumber)?.data
  const { trackingNumber, url } = deliveryDetails?.trackingInfo ?? {}
  const number = sent?.trackingNumber || trackingNumber
  return number ? { name: sent?.courierName, url: sent?.trackingNumberUrl || url, number } : undefined
}

/** The last thing that was said of it. */
export const lastNewsOf = ({ statusTimeline }: PurchasePackage) => statusTimeline?.at(-1)?.displayName ?? ''

export const picturesOf = ({ products }: PurchasePackage) => products?.items?.map(({ image }) => image ?? '')
