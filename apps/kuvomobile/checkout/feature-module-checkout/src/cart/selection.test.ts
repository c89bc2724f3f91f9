import { DiscountDetailsType } from '@kuvo/shared-bff-util-documents'
import { cartOf, itemOf } from '../testing/samples'
import {
  areAllItemsAvailable,
  getAvailableSellerGroups,
  getSellerGroupKey,
  getUnavailableItems,
  getUnavailableSellerGroups,
  withSoldOut,
} from './availability'
import { freeShippingOf } from './freeShipping'
import { costOf, selectionOf } from './selection'

const none = { ...itemOf('x').offer, availableQuantity: 0 }
const lamp = itemOf('lamp', { quantity: 2 })
const few = itemOf('few', { state: 'INSUFFICIENT_STOCK' })
const gone = itemOf('gone', { state: 'UNAVAILABLE' })
const groups = cartOf({
  luz: [lamp, gone, itemOf('later', { isSelected: false })],
  lejos: [itemOf('far', { state: 'DELIVERY_UNAVAILABLE' }), gone],
  poco: [few, itemOf('last', { state: 'INSUFFICIENT_STOCK', offer: none })],
}).itemsBySeller
const ids = (found: { items: { itemId: string }[] }[]) => found.map(({ items }) => items.map(({ itemId }) => itemId))

test('what can be bought is kept apart from what can’t, each named once', () => {
  const honest = withSoldOut(groups)
  expect(ids(getAvailableSellerGroups(honest))).toEqual([['lamp', 'later'], ['few']])
  expect(ids(getUnavailableSellerGroups(honest))).toEqual([['gone'], ['far'], ['last']])
  expect(getUnavailableItems(groups).map(({ itemId }) => itemId)).toEqual(['gone', 'far'])
  expect([areAllItemsAvailable([lamp]), areAllItemsAvailable([few])]).toEqual([true, false])
  expect([getSellerGroupKey('S1', 3), getSellerGroupKey('S1', 3, 'A9')]).toEqual(['S1-3-', 'S1-3-A9'])
})

test('only what is chosen and can be had is summed up', () => {
  const selection = selectionOf(withSoldOut(groups))
  expect(selection).toMatchObject({
    availableItemCount: 3,
    selectedCount: 2,
    selectedTotal: 240_000,
    selectedSubtotalWithoutDiscount: 300_000,
    selectedDiscountAmount: 60_000,
    isAllSelected: false,
  })
  expect(selectionOf()).toMatchObject({ availableItemCount: 0, selectedTotal: 0, isAllSelected: false })
})

test('what the shop takes off the whole purchase counts in the cart too', () => {
  const discountDetails = {
    type: DiscountDetailsType.Both,
    discountAmount: 24_000,
    formattedDiscountAmount: '$ 24.000',
    formattedExpiresAt: null,
  }
  const selection = selectionOf(withSoldOut(groups))
  expect(costOf(selection, discountDetails)).toMatchObject({ total: 216_000, discountDetails })
  expect(costOf(selectionOf(), discountDetails)).toMatchObject({ total: 0, discountDetails: undefined })
})

test.each([
  ['what will be sent', 160_000, { remaining: 0, isUnlocked: true }],
  ['neither what waits nor what is sold out', 200_000, { remaining: 40_000, progress: 80, isUnlocked: false }],
])('free shipping counts %s', (_, baselineMinimumAmount, expected) => {
  const texts = { formattedBaselineMinimumAmount: '', formattedRemainingAmount: '', remainingAmount: 0 }
  const freeShippingInfo = { baselineMinimumAmount, ...texts }
  const items = groups[0]?.items ?? []
  expect(freeShippingOf({ items, freeShippingInfo })).toMatchObject(expected)
  expect(freeShippingOf({ items, freeShippingInfo: null })).toBeUndefined()
})
