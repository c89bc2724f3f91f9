import { dayText, inDays } from '../../core/dates.ts'
import type { Context } from '../../core/domain.ts'
import { itemOf, priceOf, storeOf } from '../marketplace/catalogue.ts'
import { pictureUrl } from '../pictures/address.ts'

export const statuses = {
  CONFIRMED: 'Pedido confirmado',
  INVOICED: 'Facturado',
  SHIPPED: 'Enviado',
  IN_TRANSIT: 'En camino',
  DELIVERED: 'Entregado',
  CANCELED: 'Cancelado',
  UNKNOWN: 'Sin noticias del envío',
}
export type DeliveryStatus = keyof typeof statuses

/** What one seller sends at once. */
export type Parcel = {
  seller: string
  items: { itemId: string; quantity: number }[]
  arrivesOn: Date
  receiver: string
  address: string
  /** The last one is where it stands. */
  events: { status: DeliveryStatus; at: Date }[]
  /** Without one, nobody can look it up. */
  trackingNumber?: string
}

export const isStatus = (text: unknown): text is DeliveryStatus =>
  typeof text === 'string' && Object.hasOwn(statuses, text)

const road = ['CONFIRMED', 'INVOICED', 'SHIPPED', 'IN_TRANSIT', 'DELIVERED'] as const

/** All that had to happen before a parcel of that day stood there, a day for each. */
export function eventsUntil(status: DeliveryStatus, date: Date): Parcel['events'] {
  const last = (road as readonly string[]).indexOf(status)
  const before = last < 0 ? [road[0], status] : road.slice(0, last + 1)
  return before.map((status, index) => ({ status, at: inDays(index, date) }))
}

const COURIER = 'Envíos La Cordillera'

export function readableParcel(parcel: Parcel, context: Context) {
  const { seller, items, events, arrivesOn, trackingNumber } = parcel
  const current = events.at(-1)
  const delivered = events.find(({ status }) => status === 'DELIVERED')?.at
  const estimatedArrivalDate = arrivesOn.toISOString()
  const url = trackingNumber && `http://${context.headers.get('host')}/envios/${trackingNumber}`
  const shipped = { trackingNumber, trackingNumberUrl: url, courierName: COURIER, estimatedArrivalDate }
  return {
    statusTimeline: events.map(({ status, at }) => ({
      status,
      displayName: statuses[status],
      updatedAt: at.toISOString(),
      description: null,
      data: dataOf(status, shipped, at),
    })),
    deliveryDetails: {
      deliveryStatus: current?.status,
      trackingInfo: trackingNumber ? { url, trackingNumber } : null,
      address: parcel.address,
      recipientName: parcel.receiver,
      lastChange: current?.at.toISOString(),
      estimatedArrivalDate,
      deliveredDate: delivered?.toISOString(),
      deliveryDescription: descriptionOf(parcel),
    },
    products: {
      ally: sellerOf(seller, context),
      items: items.flatMap(({ itemId, quantity }) => {
        const found = itemOf(itemId)
        if (!found) return []
        const { product, item } = found
        return [
          {
            productId: product.id,
            name: product.name,
            price: priceOf(product),
            quantity,
            image: product.hasNoPicture ? '' : pictureUrl(context, 'product', product.icon),
            productVariations: { variations: item.variations.map(({ label, value }) => ({ name: label, value })) },
          },
        ]
      }),
    },
  }
}

function dataOf(status: DeliveryStatus, shipped: object, at: Date) {
  if (status === 'DELIVERED') {
    return { __typename: 'PackageDeliveredData', ...shipped, deliveredDate: at.toISOString(), type: status }
  }
  const isOnItsWay = status === 'SHIPPED' || status === 'IN_TRANSIT'
  return isOnItsWay ? { __typename: 'PackageShippedData', ...shipped, type: status } : null
}

function descriptionOf({ events, arrivesOn, receiver }: Parcel) {
  const status = events.at(-1)?.status
  if (status === 'DELIVERED') return `Lo recibió ${receiver}`
  return status === 'CANCELED' || status === 'UNKNOWN' ? null : `Llega el ${dayText(arrivesOn)}`
}

/** A merchant, or who sells through one. Where they have a shop of their own outside ours, its slug says so. */
export function sellerOf(slug: string, context: Pick<Context, 'headers'>, ending = '') {
  const store = storeOf(slug)
  return {
    id: slug,
    slug: slug + ending,
    name: store?.name ?? slug,
    url: `https://www.${slug}.example/tienda`,
    // As it happens: one store never sent a logo.
    logo: store && slug !== 'la-tuerca' ? pictureUrl(context, 'logo', store.icon) : null,
  }
}
