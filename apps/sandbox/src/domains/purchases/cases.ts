import type { Persona } from '../../core/person.ts'
import { itemOf, priceOf } from '../marketplace/catalogue.ts'
import type { DeliveryStatus } from './parcels.ts'

export type Channel = 'MARKETPLACE' | 'KUVO_MARKETPLACE' | 'E_COMMERCE' | 'NON_MARKETPLACE' | 'IN_STORE'

/** One purchase as written down: in a store, or with what was sent. */
export type Case = {
  store: string
  type: Channel
  /** Of a shop outside ours: what stands behind its slug. */
  ending?: '-ecommerce' | '-online'
  daysAgo: number
  amount: number
  /** Paid from a bank account; all others with the credit line. */
  isPaid?: boolean
  /** What was cancelled. */
  cancelled?: 'TOTAL' | 'PARTIAL'
  /** Each order holds parcels. */
  orders: Sent[][]
}

type Sent = { status: DeliveryStatus; itemIds: string[]; hasNoTracking?: boolean }

/** More than a small grid of pictures has room for. */
const twelve = [
  ...['701701', '701801', '701901', '702001', '702101', '700801'],
  ...['700901', '701001', '701101', '701201', '701301', '701401'],
]

/** Every channel and every state of a parcel once, each at another store. */
const cases: Case[] = [
  { ...sent('andes-digital', 0.2, { status: 'CONFIRMED', itemIds: ['700201'] }), type: 'KUVO_MARKETPLACE' },
  sent('casa-lluvia', 1, { status: 'INVOICED', itemIds: ['700801'] }),
  sent('pisada-fina', 3, { status: 'SHIPPED', itemIds: ['701401'] }),
  sent('rueda-libre', 4, { status: 'IN_TRANSIT', itemIds: ['701601'] }),
  sent('fogon-amigo', 5, { status: 'SHIPPED', itemIds: ['701101'] }, { status: 'CANCELED', itemIds: ['701001'] }),
  sent('hilo-y-mar', 12, { status: 'DELIVERED', itemIds: twelve }),
  sent('don-canelo', 15, { status: 'CANCELED', itemIds: ['702301'] }),
  { ...sent('pantalla-grande', 18, { status: 'UNKNOWN', itemIds: ['700501'] }), isPaid: true },
  sent('cuento-largo', 20, { status: 'UNKNOWN', itemIds: ['702701'], hasNoTracking: true }),
  { store: 'la-tuerca', type: 'E_COMMERCE', daysAgo: 22, amount: 251_900, orders: [], isPaid: true },
  { store: 'hoja-santa', type: 'NON_MARKETPLACE', ending: '-ecommerce', daysAgo: 24, amount: 80_000, orders: [] },
  { store: 'nido-tibio', type: 'NON_MARKETPLACE', ending: '-online', daysAgo: 26, amount: 95_000, orders: [] },
  { store: 'casa-lluvia', type: 'IN_STORE', daysAgo: 27, amount: 60_000, orders: [] },
]

/** From the marketplace, each parcel in an order of its own. Whoever gets only some of them pays only for those. */
function sent(store: string, daysAgo: number, ...parcels: Sent[]): Case {
  const kept = parcels.filter(({ status }) => status !== 'CANCELED')
  const cancelled = kept.length === 0 ? 'TOTAL' : kept.length < parcels.length ? 'PARTIAL' : undefined
  const charged = cancelled === 'PARTIAL' ? kept : parcels
  const products = charged.flatMap(({ itemIds }) => itemIds.flatMap((id) => itemOf(id)?.product ?? []))
  const amount = products.reduce((sum, product) => sum + priceOf(product), 0)
  return { store, type: 'MARKETPLACE', daysAgo, amount, cancelled, orders: parcels.map((parcel) => [parcel]) }
}

export const casesOf: Record<string, Case[]> = { amparo: cases, ernesto: cases }

const on = { treatment: 'on', config: null }

export const buyers: Record<string, Persona> = {
  amparo: { ...identity(47, 'Amparo', 'Lozano'), about: 'Tiene una compra de cada canal y un paquete en cada estado' },
  ernesto: {
    ...identity(48, 'Ernesto', 'Villa'),
    about: 'Tiene las compras de Amparo, y ve el nuevo seguimiento de sus paquetes',
    flags: { ENABLE_NEW_ORDER_TRACKING: on, ENABLE_PURCHASE_ETA: on },
  },
}

function identity(number: number, firstName: string, firstLastName: string) {
  const digits = `0000000${number}`
  return {
    nationalId: `1${digits}`,
    phone: `3${digits}`,
    email: `${firstName.toLowerCase()}@correo.test`,
    firstName,
    firstLastName,
  }
}
