import { renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import {
  AUTH_ACTIONS,
  DEPOSITS_ACTIONS,
  INCENTIVES_ACTIONS,
  initialStates,
  MARKETPLACE_ACTIONS,
  mockStore,
  SEARCH_AND_FILTERS_ACTIONS,
  useAuth,
  useDepositsAccount,
} from '.'

test.each([
  [AUTH_ACTIONS.changeOptStatus(false), { type: 'auth/changeOptStatus', payload: 'OUT' }],
  [AUTH_ACTIONS.doLogin(), { type: 'auth/doLogin' }],
  [DEPOSITS_ACTIONS.setAmountVisible(), { type: 'deposits/setAmountVisible', payload: {} }],
  [
    MARKETPLACE_ACTIONS.addCartItem('sku-1', 2, undefined),
    { type: 'marketplace/addCartItem', payload: { sku: 'sku-1', quantity: 2 } },
  ],
  [MARKETPLACE_ACTIONS.resetStore(), { type: 'marketplace/resetStore', payload: {} }],
  [
    INCENTIVES_ACTIONS.clearIncentives(),
    { type: 'incentives/clearIncentives', payload: { incentives: [], cartIncentives: [] } },
  ],
  [SEARCH_AND_FILTERS_ACTIONS.resetSearchTerms(), { type: 'searchAndFilters/resetSearchTerms' }],
])('%j', (action, expected) => expect(action).toEqual(expected))

test('a store for showing screens keeps what it was given', async () => {
  const main = { ...initialStates.main, isAppLoaded: true }
  const store = mockStore({ main })
  store.dispatch({ type: 'main/setScreenName', payload: { screenName: 'X' } })
  expect(store.getState().main).toBe(main)

  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  const { result } = await renderHook(() => [useAuth().document?.type, useDepositsAccount().amountVisible], { wrapper })
  expect(result.current).toEqual(['CC', true])
})
