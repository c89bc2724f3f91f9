import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { type AuthState, initialStates } from '@kuvo/shared-state'
import { fakeServer } from '@kuvo/util-fake-server'
import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import type { ClientRecommendation } from './clientRecommendationSchema'
import {
  extractClientRecommendationsByScreenName as extract,
  isClientRecommendationEnabledByDate,
  isValidClientRecommendationDates,
  verifyClientRecommendationsConfig,
} from './clientRecommendations'
import { useClientRecommendationsManager } from './useClientRecommendationsManager'

const server = fakeServer()

const carousel: ClientRecommendation = {
  title: null,
  isEnabled: true,
  collectionPosition: 1,
  hasPagination: false,
  startDate: null,
  endDate: null,
  itemsAmountPerRequest: 4,
  maxItemsToShow: 8,
  category: 'x',
  recommendationType: 'products',
  shouldHideOnError: true,
}
const at = (collectionPosition: unknown, category: string) => ({ ...carousel, collectionPosition, category })

test('a screen’s carousels come in their order; one without a position isn’t meant to be shown', () => {
  const recommendations = [
    at(3, 'last'),
    at(undefined, 'none'),
    at(1, 'first'),
    at(null, 'zero'),
    null,
    at(1, 'second'),
  ]
  const data = [
    { screenName: 'A', recommendations, more: 1 },
    { screenName: 'A', recommendations: [] },
  ]
  const screen = extract({ data, screenName: 'A' })
  expect(screen?.recommendations.map(({ category }) => category)).toEqual(['zero', 'first', 'second', 'last'])
  expect(screen).toMatchObject({ more: 1 })
  for (const other of [{}, undefined, [{ screenName: 'A', recommendations: {} }], [null]]) {
    expect(extract({ data: other, screenName: 'A' })).toBeNull()
  }
})

const [past, now, future] = ['2020-01-01', undefined, '2999-01-01']
test.each([
  [{ startDate: past, endDate: future }, true, true],
  [{ startDate: future, endDate: past }, false, false],
  [{ startDate: past, endDate: past }, true, false],
  [{ startDate: '', endDate: null }, true, true],
  [{ startDate: now, endDate: future }, true, true],
  [{ startDate: future }, true, false],
  [{ startDate: '2025-13-01' }, false, false],
])('dates %j are usable: %s, and open now: %s', (dates, isValid, isOpen) => {
  expect([isValidClientRecommendationDates(dates), isClientRecommendationEnabledByDate(dates)]).toEqual([
    isValid,
    isOpen,
  ])
})

test('the log hears of the first bad record alone', async () => {
  const bad = { ...carousel, itemsAmountPerRequest: 0 }
  const late = { ...carousel, startDate: future, endDate: past }
  expect(verifyClientRecommendationsConfig({ recommendations: [carousel, bad, late], screenName: 'A' })).toBe(true)
  expect(verifyClientRecommendationsConfig({ recommendations: [late], screenName: 'B' })).toBe(true)
  expect(verifyClientRecommendationsConfig({ screenName: 'C' })).toBe(false)
  await server.settled()
  expect(server.logs.map(({ description, response }) => [description, response.customContext.screenName])).toEqual([
    ['ClientRecommendationsError', 'A'],
    ['ClientRecommendationsError', 'B'],
  ])
  expect(JSON.stringify(server.logs)).toMatch(/min_?value|gt_?value/i)
})

test('a screen waits until it is known who is there', async () => {
  const flags = ToggleAccessorFactory('STORAGE').useInstance()
  const read = jest.spyOn(flags, 'getToggleWithConfig')
  read.mockReturnValue([{ screenName: 'A', recommendations: [carousel] }])
  const auth: Partial<AuthState> = { ...initialStates.auth, isLoggedIn: true }
  const store = configureStore({
    reducer: (state = { auth }, { type, id }: { type: string; id?: string }) =>
      type === 'known' ? { auth: { ...state.auth, id } } : state,
  })
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  const { result } = await renderHook(() => useClientRecommendationsManager({ screenName: 'A' }), { wrapper })
  expect(result.current).toEqual({ isLoading: true, isFeatureEnabled: true, recommendations: null })
  expect(read).not.toHaveBeenCalled()

  await act(async () => void store.dispatch({ type: 'known', id: 'ana' }))
  expect(result.current).toEqual({ isLoading: false, isFeatureEnabled: true, recommendations: [carousel] })
  expect(read.mock.lastCall?.[2]).toEqual({ client_id: 'ana' })

  // Whatever isn't a list is nothing.
  read.mockReturnValue({})
  await act(async () => void store.dispatch({ type: 'known', id: 'eva' }))
  expect(result.current).toEqual({ isLoading: false, isFeatureEnabled: false, recommendations: null })
})
