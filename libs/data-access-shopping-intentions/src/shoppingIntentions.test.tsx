import { ApolloProvider, createGqlClientInstance, GqlClientProvider } from '@kuvo/data-access-graphql'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { mockStore } from '@kuvo/shared-state'
import { Envs } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import { renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { useCreateStoreShoppingIntent } from './createIntents'
import { useShoppingIntent } from './useShoppingIntent'

const server = fakeServer()
const client = createGqlClientInstance({ provider: GqlClientProvider.STANDARD, serverUri: Envs.BFF_GQL_URI })
const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={mockStore({ auth: { deviceId: 'phone-1' } })}>
    <ApolloProvider client={client}>{children}</ApolloProvider>
  </Provider>
)
const fingerprint = { provider: 'KUVOFINGERPRINT', value: 'phone-1' }

test('an intention says where it came from, and one by a link says so', async () => {
  server.graphql('CreateShoppingIntent', { createShoppingIntent: { success: true } })
  server.graphql('CreateMarketplaceShoppingIntent', { createMarketplaceShoppingIntent: { success: true } })
  const { fromStore, fromProduct } = (await renderHook(useShoppingIntent, { wrapper })).result.current
  fromStore.data({ allySlug: 'casa', component: 'Purchases' }).generate()
  const linkedScreen = 'FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL'
  fromProduct.data({ productId: '1', sellerIds: ['casa'], linkedScreen }).generate()
  await server.settled()
  expect(server.requests.map(({ variables }) => Object.values(variables)[0])).toEqual([
    { allySlug: 'casa', component: 'Purchases', source: 'STORE', channel: 'MOBILE_APP', fingerprint },
    {
      productId: '1',
      sellerIds: ['casa'],
      component: 'ProductDetail',
      source: 'PRODUCT',
      channel: 'DEEPLINK',
      fingerprint,
    },
  ])
})

test('nobody who turned towards a store hears of a failure; we do', async () => {
  const report = jest.spyOn(AppSessionMonitor, 'captureException')
  server.graphql('CreateShoppingIntent', {
    errors: [{ message: 'x' }],
    data: { createShoppingIntent: { success: true } },
  })
  const { fromStore } = (await renderHook(useShoppingIntent, { wrapper })).result.current
  expect(fromStore.data({ allySlug: 'casa' }).generate()).toBeUndefined()
  await server.settled()
  expect(report).toHaveBeenCalledTimes(1)

  const { createShoppingIntent } = (await renderHook(useCreateStoreShoppingIntent, { wrapper })).result.current
  const input = { allySlug: 'casa', component: 'x', source: 'STORE', channel: 'MOBILE_APP' } as const
  await expect(createShoppingIntent(input)).rejects.toThrow('Error creating merchant shopping intent.')
  server.graphql('CreateShoppingIntent', { createShoppingIntent: { success: false } })
  expect((await createShoppingIntent(input)).data?.createShoppingIntent.success).toBe(false)
})
