import { ApolloProvider, createStandardGqlClientInstance } from '@kuvo/data-access-graphql'
import { sharedCacheKeys } from '@kuvo/shared-query-cache-keys'
import { Envs } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, render, renderHook, waitFor } from '@testing-library/react-native'
import { Image } from 'expo-image'
import type { PropsWithChildren } from 'react'
import { BackHandler, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import {
  getLandingPageRecommendationSections,
  useBackHandlerRemover,
  useCountdown,
  useDebounce,
  useFetchInitialCartInfo,
  useFlatlistLimits,
  useGetLastLoginDate,
  useImagePrefetch,
  usePagination,
} from '.'

jest.mock('expo-image', () => ({ Image: { prefetch: jest.fn(async (address) => address !== 'broken') } }))

const server = fakeServer()
const gqlClient = createStandardGqlClientInstance({ serverUri: Envs.BFF_GQL_URI })
const queryClient = new QueryClient({ defaultOptions: { queries: { gcTime: Number.POSITIVE_INFINITY } } })
const wrapper = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={gqlClient}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </ApolloProvider>
)
afterEach(() => {
  queryClient.clear()
  jest.useRealTimers()
})

test.each([
  [0, [0]],
  [2, [2, 1, 0]],
])('a countdown from %s expires once', async (seconds, expected) => {
  jest.useFakeTimers()
  const onExpired = jest.fn()
  const { result, rerender } = await renderHook(() => useCountdown({ seconds, onExpired: () => onExpired() }))
  const seen = [result.current.remaining]
  for (const _ of expected.slice(1)) {
    await act(() => jest.advanceTimersByTime(1000))
    seen.push(result.current.remaining)
  }
  expect(seen).toEqual(expected)
  await act(() => jest.advanceTimersByTime(5000))
  await rerender({})
  expect(result.current.countdownText).toBe('0s')
  expect(onExpired).toHaveBeenCalledTimes(1)
})

test('debounced calls collapse into one, which meets the latest callback', async () => {
  jest.useFakeTimers()
  const calls: string[] = []
  const { result, rerender, unmount } = await renderHook(
    ({ name }: { name: string }) => useDebounce((value: number) => calls.push(name + value), 100),
    { initialProps: { name: 'a' } },
  )
  const debounced = result.current
  debounced(1)
  await rerender({ name: 'b' })
  expect(result.current).toBe(debounced)
  debounced(2)
  jest.advanceTimersByTime(100)
  debounced(3)
  await unmount()
  jest.advanceTimersByTime(100)
  expect(calls).toEqual(['b2'])
})

test('pages follow the list', async () => {
  const { result, rerender } = await renderHook(({ list }: { list?: number[] }) => usePagination(list, 2), {
    initialProps: { list: [1, 2, 3, 4, 5] },
  })
  expect(result.current).toMatchObject({ currentPage: 1, firstPage: 1, lastPage: 3, itemsInPage: [1, 2] })
  await act(() => result.current.goToPage(3))
  expect(result.current.itemsInPage).toEqual([5])
  await rerender({ list: [1, 2] })
  expect(result.current).toMatchObject({ currentPage: 1, lastPage: 1, itemsInPage: [1, 2] })
  await rerender({ list: undefined })
  expect(result.current).toMatchObject({ currentPage: 1, lastPage: 1, itemsInPage: [] })
})

test('a list tells only when its limits change', async () => {
  const handleStateChange = jest.fn()
  const { result } = await renderHook(() => useFlatlistLimits({ threshold: 16, handleStateChange }))
  for (const x of [0, 10, 17, 100, 190]) {
    const nativeEvent = { contentOffset: { x }, contentSize: { width: 300 }, layoutMeasurement: { width: 100 } }
    result.current.handleScroll({ nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>)
  }
  expect(handleStateChange.mock.calls.map(([limits]) => Object.values(limits))).toEqual([
    [false, true],
    [true, true],
    [true, false],
  ])
})

test('pictures are loaded one after another, and a broken one holds nobody up', async () => {
  jest.useFakeTimers()
  const onError = jest.fn()
  const options = { errorMessagePrefix: 'Banner', delayBetweenRequests: 50, onError }
  const { rerender, unmount } = await renderHook(() => useImagePrefetch(['a', 'broken', 'c', 'd'], options))
  await jest.advanceTimersByTimeAsync(40)
  await rerender({})
  expect(jest.mocked(Image.prefetch).mock.calls).toEqual([['a']])
  await jest.advanceTimersByTimeAsync(70)
  expect(jest.mocked(Image.prefetch).mock.calls).toEqual([['a'], ['broken'], ['c']])
  expect(onError.mock.calls).toEqual([[new Error('Banner: broken'), 'broken']])
  await unmount()
  await jest.advanceTimersByTimeAsync(100)
  expect(Image.prefetch).toHaveBeenCalledTimes(3)
})

test('the back button is held only while the screen is shown', async () => {
  const handlers = new Set<Parameters<typeof BackHandler.addEventListener>[1]>()
  const pressBack = () => act(() => [...handlers].reverse().some((handler) => handler({} as never)))
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    handlers.add(handler)
    return { remove: () => handlers.delete(handler) }
  })
  const holdBack = jest.fn(() => true)
  const HeldScreen = () => {
    useBackHandlerRemover(holdBack)
    return null
  }
  const Stack = createNativeStackNavigator()
  const navigation = createNavigationContainerRef<Record<string, undefined>>()
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Held" component={HeldScreen} />
        <Stack.Screen name="Free">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await pressBack()
  expect(holdBack).toHaveBeenCalledTimes(1)

  await act(() => navigation.navigate('Free'))
  await pressBack()
  expect(holdBack).toHaveBeenCalledTimes(1)
  expect(navigation.getCurrentRoute()?.name).toBe('Held')

  await pressBack()
  expect(holdBack).toHaveBeenCalledTimes(2)
  listen.mockRestore()
})

test('the cart is read once and again after it has changed; errors mean no cart', async () => {
  const cart = { checkoutDetails: { countItems: 2 }, itemsBySeller: [] }
  server.graphql('GetInitialCartInfo', { getInitialCartInfo: { cart } })
  const first = await renderHook(() => useFetchInitialCartInfo(), { wrapper })
  await waitFor(() => expect(first.result.current.data).toEqual({ cart }))
  await renderHook(() => useFetchInitialCartInfo(), { wrapper })
  expect(server.requests.map(({ variables }) => variables)).toEqual([{ input: { simulate: false } }])

  server.graphql('GetInitialCartInfo', { errors: [{ message: 'no cart' }] })
  await act(() => queryClient.invalidateQueries({ queryKey: sharedCacheKeys.initialCartInfo.all() }))
  await waitFor(() => expect(first.result.current).toMatchObject({ isSuccess: true, data: {} }))
})

test('recommendations with an error fail with its message, even beside data', async () => {
  const request = { gqlClient, input: { sections: [] } }
  server.graphql('GetLandingPageRecommendationSections', { getLandingPageRecommendations: { sections: [] } })
  await expect(getLandingPageRecommendationSections(request)).resolves.toEqual({ sections: [] })
  server.graphql('GetLandingPageRecommendationSections', {
    data: { getLandingPageRecommendations: { sections: [] } },
    errors: [{ message: 'half an answer' }],
  })
  await expect(getLandingPageRecommendationSections(request)).rejects.toThrow(/^half an answer$/)
})

test('the last login is asked for once in five minutes, and again after one failure', async () => {
  const getLastLoginDate = jest.fn().mockRejectedValueOnce(new Error('busy')).mockResolvedValue('1 mar 2024')
  const login = () => useGetLastLoginDate({ adapter: { getLastLoginDate } })
  const { result } = await renderHook(login, { wrapper })
  await waitFor(() => expect(result.current.data).toBe('1 mar 2024'))
  await renderHook(login, { wrapper })
  expect(getLastLoginDate).toHaveBeenCalledTimes(2)
})
