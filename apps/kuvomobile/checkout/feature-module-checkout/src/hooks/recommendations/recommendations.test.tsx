import { ampli } from '@kuvo/data-access-analytics'
import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { appAround } from '@kuvo/render-screen'
import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { CheckoutModuleHooks } from '../../CheckoutModuleHooks'

const server = fakeServer()
const carousel = {
  title: 'Para tu hogar',
  isEnabled: true,
  collectionPosition: 1,
  hasPagination: true,
  startDate: null,
  endDate: null,
  itemsAmountPerRequest: 5,
  maxItemsToShow: 12,
  category: 'Hogar',
  recommendationType: 'products' as const,
  shouldHideOnError: false,
}
const around = () => appAround({ state: { auth: { isLoggedIn: true, id: 'ana' } } })

test('the cart’s screens have carousels of their own', async () => {
  const screenName = 'FEATURE_MODULE_CHECKOUT_CART_SUMMARY'
  const configuration = [{ screenName, recommendations: [carousel] }]
  jest
    .spyOn(ToggleAccessorFactory('STORAGE').useInstance(), 'getToggleWithConfig')
    .mockImplementation((name, none) => (name === 'ENABLE_HEADLESS_CHECKOUT' ? configuration : none) as never)
  const { useClientRecommendationsManager: useManager } = CheckoutModuleHooks
  const { result } = await renderHook(() => [useManager({ screenName }), useManager({ screenName: 'OTHER' })], {
    wrapper: around().wrapper,
  })
  await waitFor(() => expect(result.current[0]).toEqual({ isLoading: false, recommendations: [carousel] }))
  expect(result.current[1]).toEqual({ isLoading: false, recommendations: null })
})

test('products are read until there are enough, for each person', async () => {
  server.graphql('GetCheckoutClientProductRecommendations', ({ getMarketplaceClientProductRecommendationsInput }) => ({
    getMarketplaceClientProductRecommendations: {
      products: Array.from({ length: 5 }, (_, index) => ({
        id: `${getMarketplaceClientProductRecommendationsInput.page}-${index}`,
      })),
    },
  }))
  const { wrapper, queryClient } = around()
  const seen: object[] = []
  const useIt = () => {
    const recommendations = CheckoutModuleHooks.useFetchProductRecommendations(carousel)
    seen.push(recommendations.data)
    return recommendations
  }
  const { result } = await renderHook(useIt, { wrapper })
  expect(seen[0]).toEqual({ products: [] })
  await waitFor(() => expect(result.current.isSuccess).toBe(true))
  while (result.current.hasNextPage) {
    await act(async () => {
      result.current.fetchNext()
      await server.settled()
    })
  }
  expect(result.current.data.products).toHaveLength(15)
  const key = [...checkoutCacheKeys.productRecommendations.all(), 'ana', 'Hogar', 1]
  expect(queryClient.getQueryData(key)).toBeDefined()
})

test('analytics hears from which carousel of the cart a product was chosen', async () => {
  const select = jest.spyOn(ampli, 'selectProduct').mockImplementation(() => {})
  const { result } = await renderHook(CheckoutModuleHooks.useRecommendationsAmpliEvents)
  const item = { id: '701', completeName: 'Lámpara', store: { slug: 'luz' }, seller: { id: 's', offer: { price: 5 } } }
  const product = { id: '7', category: 'Hogar', brand: { name: 'Lluvia' }, items: [item] }
  result.current.AMPLI_SELECT_PRODUCT({ index: 2, componentTemplate: carousel, product: product as never })
  expect(select).toHaveBeenCalledWith(
    expect.objectContaining({
      screenName: 'FEATURE_MODULE_CHECKOUT_CART_SUMMARY',
      componentName: 'Para tu hogar',
      position: 2,
      allySlug: 'luz',
      departmentName: 'Hogar',
      productDiscountPercentage: 0,
      productDiscountPercentageFlag: false,
    }),
  )
})
