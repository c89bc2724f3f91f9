import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { openShop } from '@kuvo/open-shop'
import type { SearchFilter } from '@kuvo/shared-state'
import { fakeServer } from '@kuvo/util-fake-server'
import { renderHook, waitFor } from '@testing-library/react-native'
import { useFreeShipping } from './useFreeShipping'
import { useFreeShippingData } from './useFreeShippingData'

const server = fakeServer()
beforeEach(() => {
  ToggleAccessorFactory('STORAGE', { ENABLE_FREE_SHIPPING_NEW_VERSION_RELEASE: 'on' })
})

const from = (minimumOrderAmount: number | null) => ({ conditions: { minimumOrderAmount } })

test.each([
  [{ freeShipping: false, ...from(80_000) }, 80_000, [true, true]],
  [{ freeShipping: false, ...from(80_000) }, 79_999, [true, false]],
  [{ freeShipping: true }, 80_000, [true, false]],
  [{ freeShipping: true, ...from(null) }, 1, [true, true]],
  [{ freeShipping: true, ...from(0) }, undefined, [true, false]],
  [{ freeShipping: false, ...from(0) }, 80_000, [false, false]],
  [undefined, 80_000, [false, false]],
])('%j with a price of %s', async (evaluatedShippingConditions, skuAmount, expected) => {
  const offer = { evaluatedShippingConditions, skuAmount }
  const { result } = await renderHook(() => useFreeShipping(offer), { wrapper: openShop().wrapper })
  expect([result.current.sellerHasFreeShipping, result.current.productHasFreeShipping]).toEqual(expected)
})

const filter = (key: string, value: unknown) => ({ key, value }) as SearchFilter
const casa = filter('store-slug', 'casa')

test.each([
  ['one seller', [casa, filter('brand', 'x')], true],
  ['none', [], false],
  ['a blank one', [filter('sellername', '  ')], false],
  ['one beside a blank one', [casa, filter('sellername', ' ')], true],
  ['one that isn’t text', [filter('sellername', 7)], false],
  ['two', [casa, filter('sellername', 'Casa')], false],
])('a list of results shows how far free shipping is with %s: %s', async (_, searchFiltersToQuery, isShown) => {
  const freeShippingInfo = {
    baselineMinimumAmount: 60_000,
    formattedBaselineMinimumAmount: '$ 60.000',
    remainingAmount: 0,
    formattedRemainingAmount: '$ 0',
  }
  const items = [{ quantity: 2, offer: { priceAmount: 30_000 } }]
  const cart = { itemsBySeller: [{ ally: { slug: 'casa' }, items, freeShippingInfo }] }
  server.graphql('GetInitialCartInfo', { getInitialCartInfo: { cart } })
  const evaluatedShippingConditions = { isClientEligible: true, isProductEligible: true, ...from(99_000) }
  const read = (productSellerSlug: string) => () =>
    useFreeShippingData({ productSellerSlug, evaluatedShippingConditions, searchFiltersToQuery })
  const { wrapper } = openShop()
  const { result } = await renderHook(read('casa'), { wrapper })
  await waitFor(() => expect(result.current.cartSellerAmount).toBe(60_000))
  expect([result.current.shouldShowFreeShippingCard, result.current.freeShippingStatus]).toEqual([isShown, isShown])

  const { result: other } = await renderHook(read('otra'), { wrapper })
  expect(other.current).toMatchObject({
    cartSellerAmount: 0,
    freeShippingView: { remainingAmount: 0, baselineMinimumAmount: 99_000 },
    freeShippingStatus: false,
  })
})
