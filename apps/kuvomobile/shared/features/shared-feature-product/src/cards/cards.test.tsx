import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { appAround } from '@kuvo/render-screen'
import { renderHook } from '@testing-library/react-native'
import { getStoreLogoUrl } from './getStoreLogoUrl'
import { useFreeShipping } from './useFreeShipping'

const squared = { type: 'SQUARED', url: 'https://a.co/s.png ' }
const banner = { type: 'BANNER', url: 'https://a.co/b.png' }
const dark = { type: 'DARK_MODE', url: 'https://a.co/d.png' }

test.each([
  [[banner, squared], squared.url, false],
  [[{ ...squared, url: '  ' }, banner], banner.url, false],
  [[dark], 'ours', true],
  [[], 'ours', true],
  [null, 'ours', true],
])('%# the logo that suits a tile', (logos, url, isFallback) =>
  expect(getStoreLogoUrl(logos, { fallbackIconUrl: 'ours' })).toEqual({ url, isFallback }),
)

test.each([
  [{ freeShipping: true, conditions: { minimumOrderAmount: 100 } }, 100, true, true],
  [{ freeShipping: true, conditions: { minimumOrderAmount: 100 } }, 99, true, false],
  [{ freeShipping: false, conditions: { minimumOrderAmount: 0 } }, 99, false, false],
  [{ freeShipping: true, conditions: null }, 99, true, false],
  [{ freeShipping: true, conditions: { minimumOrderAmount: null } }, 5000, true, true],
  [{ freeShipping: true, conditions: { minimumOrderAmount: 0 } }, null, true, false],
  [undefined, 99, false, false],
])('%# shipping of %j for %s', async (evaluatedShippingConditions, skuAmount, ofSeller, ofProduct) => {
  ToggleAccessorFactory('STORAGE', { IS_FREE_SHIPPING_ENABLED: 'off' })
  const { result } = await renderHook(() => useFreeShipping({ evaluatedShippingConditions, skuAmount }), {
    wrapper: appAround().wrapper,
  })
  expect(result.current).toEqual({
    isFreeShippingEnabled: false,
    sellerHasFreeShipping: ofSeller,
    productHasFreeShipping: ofProduct,
  })
})
