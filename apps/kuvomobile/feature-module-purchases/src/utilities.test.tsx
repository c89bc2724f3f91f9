import { courierOf, dayOf, progressOf, tellingOf } from './parcel'
import type { Purchase, PurchasePackage } from './types'
import { dayTextOf, filterPurchasesByTab, formatPackageItemMetadata, getTitleState, parseSellerUrl } from './utilities'

type Kind = Pick<Purchase, 'type' | 'ally'>
const kind = (type: string, slug?: string) => ({ type, ally: slug ? { slug } : null }) as Kind

test.each([
  ['MARKETPLACE', undefined, 'marketplace', 'title-state-marketplace'],
  ['KUVO_MARKETPLACE', undefined, 'marketplace', 'title-state-marketplace'],
  ['E_COMMERCE', undefined, 'online', 'title-state-online'],
  ['NON_MARKETPLACE', 'luna-ecommerce', 'online', 'title-state-online'],
  // Such a slug means a counter.
  ['NON_MARKETPLACE', 'luna-online', 'physical', 'title-state-physical'],
  ['IN_STORE', undefined, 'physical', 'title-state-physical'],
  ['NON_MARKETPLACE', 'luna-ECOMMERCE', undefined, 'title-state-physical'],
  ['NON_MARKETPLACE', undefined, undefined, 'title-state-physical'],
  ['ALL', undefined, undefined, ''],
])('%s of %s is listed under %s and called "%s"', (type, slug, tab, title) => {
  const purchase = kind(type, slug)
  const listed = ['marketplace', 'online', 'physical'].filter((key) => filterPurchasesByTab([purchase], key).length > 0)
  expect(listed).toEqual(tab ? [tab] : [])
  expect(filterPurchasesByTab([purchase], 'all')).toEqual([purchase])
  expect(getTitleState(purchase, (key) => key)).toBe(title)
})

test.each([
  ['https://www.casa-lluvia.example/tienda?x=1', 'casa-lluvia.example'],
  ['casa-lluvia.example', 'casa-lluvia.example'],
  [undefined, ''],
])('the address %s reads %s', (url, text) => {
  expect(parseSellerUrl({ url })).toBe(text)
})

test('variations without a name or a value are left out', () => {
  const metadata = [
    { name: 'Talla', value: '38' },
    { name: '', value: 'x' },
    { name: 'Color', value: null },
  ]
  expect(formatPackageItemMetadata({ metadata })).toBe('Talla: 38')
})

const parcel = (deliveryDetails: object, statuses: string[] = [], data?: object) =>
  ({ deliveryDetails, statusTimeline: statuses.map((status) => ({ status, data })) }) as unknown as PurchasePackage

test.each([
  ['DELIVERED', [], 3],
  ['IN_TRANSIT', [], 2.5],
  // It stays where it was when that happened.
  ['CANCELED', ['CONFIRMED', 'INVOICED', 'CANCELED'], 1],
  ['UNKNOWN', [], -1],
])('a parcel that is %s after %j has come to step %s', (deliveryStatus, statuses, progress) => {
  expect(progressOf(parcel({ deliveryStatus }, statuses))).toBe(progress)
})

test.each([
  [{ deliveryStatus: 'SHIPPED', estimatedArrivalDate: '2026-01-07' }, '7 de enero'],
  [
    { deliveryStatus: 'DELIVERED', deliveredDate: '2026-01-06T20:00:00Z', estimatedArrivalDate: '2026-01-07' },
    '6 de enero',
  ],
  [{ deliveryStatus: 'CANCELED', lastChange: '2026-01-03', estimatedArrivalDate: '2026-01-07' }, '3 de enero'],
  [{ deliveryStatus: 'SHIPPED', estimatedArrivalDate: 'pronto' }, ''],
])('%j matters on "%s"', (details, day) => {
  expect(dayOf(parcel(details))).toBe(day)
})

test.each([
  [{ deliveryStatus: 'SHIPPED', estimatedArrivalDate: '2026-01-07' }, 'Entrega estimada: 7 de enero'],
  [{ deliveryStatus: 'SHIPPED', estimatedArrivalDate: '2026-01-06' }, 'Debía llegar el 6 de enero'],
  [
    { deliveryStatus: 'DELIVERED', deliveredDate: '2026-01-05', estimatedArrivalDate: '2026-01-04' },
    'Entregado el 5 de enero',
  ],
  [{ deliveryStatus: 'UNKNOWN', estimatedArrivalDate: '2026-01-04' }, ''],
])('on the evening of 7 January, %j reads "%s"', (details, text) => {
  jest.useFakeTimers({ now: new Date('2026-01-07T22:00:00-05:00') })
  expect(dayTextOf(parcel(details))).toBe(text)
  jest.useRealTimers()
})

test.each([
  [['DELIVERED', 'SHIPPED'], 'SHIPPED'],
  [['DELIVERED', 'DELIVERED'], 'DELIVERED'],
  [['CANCELED', 'DELIVERED'], 'DELIVERED'],
  [['CANCELED', 'CANCELED'], 'CANCELED'],
])('an order whose parcels are %s is %s', (statuses, status) => {
  const parcels = statuses.map((deliveryStatus) => parcel({ deliveryStatus }))
  expect(tellingOf(parcels)?.deliveryDetails?.deliveryStatus).toBe(status)
})

test('the courier’s own word goes before what is known of the delivery', () => {
  const trackingInfo = { trackingNumber: '1', url: 'https://a.example' }
  const data = { trackingNumber: '2', trackingNumberUrl: 'https://b.example', courierName: 'B' }
  expect(courierOf(parcel({ trackingInfo }))).toEqual({ number: '1', url: 'https://a.example', name: undefined })
  expect(courierOf(parcel({ trackingInfo }, ['SHIPPED'], data))).toEqual({
    number: '2',
    url: 'https://b.example',
    name: 'B',
  })
  expect(courierOf(parcel({}))).toBeUndefined()
})
