import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { renderHook } from '@testing-library/react-native'
import { handleMarketplaceHomeAction } from './handleMarketplaceHomeAction'
import { useAppendFallbackBannerCampaigns } from './useAppendFallbackBannerCampaigns'
import { useSeasonalHeroBanner } from './useSeasonalHeroBanner'

const ampliParams = { shouldNotFireEvent: true }

test.each([
  [{ type: 'PRODUCT_SEARCH' }, 'FEATURE_MODULE_MARKETPLACE_MAIN', { params: { filters: [], shouldCleanState: true } }],
  [
    { type: 'OPEN_MERCHANT_PROFILE', merchantData: { slug: 'casa', name: 'Casa' } },
    'FEATURE_MODULE_MERCHANT_PROFILE',
    { merchantSlug: 'casa', storeName: 'Casa', ampliParams },
  ],
  [
    { type: 'OPEN_LANDING_PAGE', landingPageId: '1' },
    'FEATURE_MODULE_MARKETPLACE_MAIN',
    { screen: 'FEATURE_MODULE_MARKETPLACE_LANDING_PAGE', params: { landingPageId: '1', ampliParams } },
  ],
  [{ type: 'OPEN_MERCHANT_PROFILE', merchantData: { slug: 'casa' } }, undefined, undefined],
  [{ type: 'OPEN_LANDING_PAGE' }, undefined, undefined],
  [{ type: 'OTHER' }, undefined, undefined],
])('%j leads to %s', (action, route, params) => {
  const navigate = jest.fn()
  const report = jest.spyOn(AppSessionMonitor, 'captureException').mockReset()
  handleMarketplaceHomeAction({ navigate, getState: () => ({ routeNames: [] }) }, action)
  if (route) expect(navigate).toHaveBeenCalledWith(route, expect.objectContaining(expectedOf(params)))
  else expect(navigate).not.toHaveBeenCalled()
  expect(report).toHaveBeenCalledTimes(route ? 0 : 1)
})

const expectedOf = (params: object = {}): object =>
  Object.fromEntries(
    Object.entries(params).map(([name, value]) => [name, name === 'params' ? expect.objectContaining(value) : value]),
  )

test('campaigns kept ready follow those that came; where none came, nothing follows', async () => {
  const read = jest.spyOn(ToggleAccessorFactory('STORAGE').useInstance(), 'getToggleWithConfig')
  read.mockReturnValue(['c'])
  const { result, rerender } = await renderHook(useAppendFallbackBannerCampaigns<string>, {
    initialProps: { data: ['a', 'b'] } as { data?: string[] },
  })
  expect(result.current.data).toEqual(['a', 'b', 'c'])
  await rerender({})
  expect(result.current.data).toBeUndefined()
})

test('the season’s banner stays collapsed where it must', async () => {
  const { result } = await renderHook(() => useSeasonalHeroBanner({ forceCollapsed: true }))
  expect([result.current.showExpanded, result.current.bannerTransition.get()]).toEqual([false, 1])
})
