import { cartOf, itemOf } from '../testing/samples'
import { creditViewOf } from './creditView'
import { extractCartStateForStore } from './extractCartStateForStore'
import { isPast } from './isPast'
import { addCartItemToQueryData, removeCartItemFromQueryData } from './queryData'
import {
  getAvailableQuantitiesForExceededItems,
  getExceededAvailableStockItemIds,
  getOutOfStockItemIds,
  getUnavailableItemsSkuIds,
  hasReachedMaxItemQuantity,
} from './stock'

const [lamp, vase, clock] = [itemOf('lamp'), itemOf('vase'), itemOf('clock', { quantity: 2 })]
const cart = cartOf({ luz: [lamp, vase], tiempo: [clock] })

test.each([
  ['the last of the first group', vase, 1, 'luz'],
  ['the only one of its group', clock, 2, 'tiempo'],
])('what was taken out goes back to its own seller: %s', (_, product, position, seller) => {
  const { updatedData, removedIndex, sellerId } = removeCartItemFromQueryData({ product, previousData: { cart } })
  expect([removedIndex, sellerId]).toEqual([position, seller])
  expect(updatedData.cart?.itemsBySeller).toHaveLength(2)
  const place = { product, previousData: updatedData, insertAtPosition: removedIndex }
  expect(addCartItemToQueryData({ ...place, sellerId })).toEqual({ cart })
})

test('what has no place any more is put nowhere', () => {
  const stranger = removeCartItemFromQueryData({ product: { itemId: 'x' }, previousData: { cart } })
  expect(stranger).toEqual({ updatedData: { cart }, removedIndex: -1, sellerId: undefined })
  const previousData = { cart }
  for (const insertAtPosition of [-1, 3])
    expect(addCartItemToQueryData({ product: vase, previousData, insertAtPosition })).toBe(previousData)
  expect(addCartItemToQueryData({ product: vase, previousData: {}, insertAtPosition: 0 })).toEqual({})
})

test('an item goes first in its group if those before it have grown', () => {
  const { updatedData } = removeCartItemFromQueryData({ product: vase, previousData: { cart } })
  const grown = cartOf({ nuevo: [itemOf('a'), itemOf('b')], luz: updatedData.cart?.itemsBySeller[0]?.items ?? [] })
  const back = addCartItemToQueryData({
    product: vase,
    sellerId: 'luz',
    previousData: { cart: grown },
    insertAtPosition: 1,
  })
  expect(back.cart?.itemsBySeller[1]?.items).toEqual([vase, lamp])
})

test('each way to run short is told apart', () => {
  const offer = (availableQuantity: number) => ({ ...lamp.offer, availableQuantity })
  const groups = cartOf({
    luz: [lamp, itemOf('few', { state: 'INSUFFICIENT_STOCK', quantity: 3, offer: offer(2) })],
    tiempo: [
      itemOf('unknown', { state: 'INSUFFICIENT_STOCK', offer: undefined }),
      itemOf('gone', { state: 'UNAVAILABLE', offer: offer(0) }),
      itemOf('far', { state: 'DELIVERY_UNAVAILABLE' }),
    ],
  }).itemsBySeller
  const exceeded = getExceededAvailableStockItemIds(groups)
  expect(exceeded).toEqual(['few', 'unknown'])
  expect(getAvailableQuantitiesForExceededItems(exceeded, groups)).toEqual({ few: 2, unknown: 0 })
  expect(getUnavailableItemsSkuIds([...groups, ...groups])).toEqual(['few', 'unknown', 'gone', 'far'])
  expect(getOutOfStockItemIds(groups)).toEqual(['unknown', 'gone', 'far'])
  expect([getUnavailableItemsSkuIds(), getExceededAvailableStockItemIds([])]).toEqual([[], []])
  const reached = [1, 5, 6].map((quantity) => hasReachedMaxItemQuantity([{ items: [itemOf('x', { quantity })] }]))
  expect(reached).toEqual([false, true, false])
})

test('the store gets the count and the items, and of no cart none', () => {
  const items = [
    { sku: 'lamp', quantity: 1 },
    { sku: 'vase', quantity: 1 },
    { sku: 'clock', quantity: 2 },
  ]
  expect(extractCartStateForStore(cart)).toEqual({ countItems: 4, items })
  for (const nothing of [undefined, null, {}])
    expect(extractCartStateForStore(nothing)).toEqual({ countItems: 0, items: [] })
})

test('only a date can be past', () => {
  expect([undefined, '', 'mañana', '2999-01-01', '2020-01-01'].map(isPast)).toEqual([false, false, false, false, true])
})

const pesos = (amount: number) => `$\u00a0${amount}.000`
const client = {
  isGuest: false,
  isEnabled: true,
  isZeroPercentEligible: false,
  isProspect: false,
  preapproval: {},
  creditLine: { remainingBalance: 300_000, state: 'AVAILABLE' as const },
  total: 400_000,
}
const prospect = { ...client, isProspect: true, preapproval: { amount: 200_000, expirationDate: '2999-01-01' } }
const closed = { ...client, creditLine: { remainingBalance: 300_000, state: 'FROZEN' as const } }

test.each([
  [
    'a guest',
    { ...client, isGuest: true },
    { formattedCreditLimit: '', cupoAvailable: null, exceededCreditLimit: false },
  ],
  ['who buys at 0 % with no offer', { ...client, isZeroPercentEligible: true }, { cupoAvailable: null }],
  ['a client', client, { formattedCupoAvailable: pesos(300), exceededCreditLimit: true, hasNoAvailableCredit: false }],
  [
    'a client with a larger offer',
    { ...client, largerCredit: { amount: 900_000 } },
    { cupoAvailable: 900_000, exceededCreditLimit: false },
  ],
  [
    'a client with a closed line',
    closed,
    { cupoAvailable: null, formattedCupoAvailable: '', hasNoAvailableCredit: true, exceededCreditLimit: true },
  ],
  [
    'a client who has used everything',
    { ...client, creditLine: { remainingBalance: 0, state: 'AVAILABLE' as const } },
    { hasZeroAvailableCredit: true, exceededCreditLimit: false },
  ],
  ['a newcomer', prospect, { formattedCupoAvailable: pesos(200), exceededCreditLimit: true }],
  [
    'a newcomer whose offer has ended',
    { ...prospect, preapproval: { amount: 200_000, expirationDate: '2020-01-01' } },
    { cupoAvailable: null, formattedCupoAvailable: '', hasNoAvailableCredit: true, exceededCreditLimit: false },
  ],
])('the credit of %s', (_, facts, expected) => {
  expect(creditViewOf(facts)).toMatchObject(expected)
})
