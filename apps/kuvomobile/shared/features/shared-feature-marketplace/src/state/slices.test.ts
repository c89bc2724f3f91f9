import { INCENTIVES_ACTIONS, initialStates, MARKETPLACE_ACTIONS, SEARCH_AND_FILTERS_ACTIONS } from '@kuvo/shared-state'
import { combineReducers, type UnknownAction } from '@reduxjs/toolkit'
import { incentivesStore as incentives } from './incentivesStore'
import { marketplaceStore as marketplace } from './marketplaceStore'
import { searchAndFiltersStore as searchAndFilters } from './searchAndFiltersStore'

const reducer = combineReducers({ incentives, marketplace, searchAndFilters })
const start = reducer(undefined, { type: 'start' })
const after = (...actions: UnknownAction[]) => actions.reduce(reducer, start)

const shop = MARKETPLACE_ACTIONS
const search = SEARCH_AND_FILTERS_ACTIONS

test('the same product added twice is one entry; only one with a picture is animated', () => {
  const once = after(shop.addCartItem('a', 1, 'https://picture'))
  expect(once.marketplace.cart).toMatchObject({ playAnimation: true, newItemImage: 'https://picture' })
  const { cart } = reducer(once, shop.addCartItem('a', 2, undefined)).marketplace
  expect(cart).toMatchObject({ itemQuantity: 3, playAnimation: false, pendingWebviewRefresh: true })
  expect(cart).toMatchObject({ items: [{ sku: 'a', quantity: 3 }], newItemImage: undefined })
  expect(reducer(once, shop.setCartItemQuantity(9)).marketplace.cart.playAnimation).toBe(false)
})

test('a removed product leaves the count to the server, and a reset leaves the session', () => {
  const removed = after(shop.addCartItem('a', 2, undefined), shop.removeCartItem('b'), shop.removeCartItem('a'))
  expect(removed.marketplace.cart).toMatchObject({ items: [], itemQuantity: 2 })
  const { vtex, cart } = after(shop.setSessionId('s'), shop.setCartId('c'), shop.resetStore()).marketplace
  expect([vtex.sessionId, cart]).toEqual(['s', initialStates.marketplace.cart])
})

// Every further action writes what it carries, and nothing else.
const carried = (value: unknown) => value as never
test.each<UnknownAction>([
  ...[
    shop.setCartAnimationEnabled,
    shop.setCartItems,
    shop.setCartId,
    shop.setPendingWebviewRefresh,
    shop.setAuthOMSToken,
    shop.setAuthCookie,
    shop.setPurchasedCartId,
    shop.setIsValidEmail,
    shop.setIsActiveAccount,
    shop.setSessionId,
    shop.setAnonymousId,
    INCENTIVES_ACTIONS.setIncentives,
    INCENTIVES_ACTIONS.setCartIncentives,
    search.setIsSearchListVisible,
    search.setSearchTerm,
    search.setSearchTermToQuery,
    search.setSearchFiltersToQuery,
    search.setSellerName,
    search.setFiltersSource,
    search.setSearchHistory,
    search.setProductSort,
    search.setStoreSort,
    search.setLendingData,
    search.setLendingProduct,
    search.setSearchContextOptions,
    search.setSearchContextSelectedOptionName,
    search.setIsToggleFilterApplied,
  ].map((creator) => creator(carried(['new']))),
  search.restoreSearchTerms('one', 'two'),
])('$type', (action) => {
  const flat = (state: typeof start) => {
    const { marketplace, incentives, searchAndFilters } = state
    return {
      ...marketplace.cart,
      ...marketplace.vtex,
      ...incentives,
      ...searchAndFilters,
      ...searchAndFilters.searchContext,
    }
  }
  const { searchContext: _, ...fields } = flat(after(action))
  const { searchContext: __, ...before } = flat(start)
  expect(fields).toEqual({ ...before, ...(action.payload as object) })
})

test('what only tells of a failure changes nothing; cleared incentives and terms are gone', () => {
  expect(after(shop.errorFetchingAccount(), shop.errorUpdatingAccount(), shop.invalidEmail())).toBe(start)
  const terms = after(search.setSellerName('Casa'), search.restoreSearchTerms('a', 'b'), search.resetSearchTerms())
  expect(terms.searchAndFilters).toEqual({ ...initialStates.searchAndFilters, sellerName: 'Casa' })
  const filled = after(INCENTIVES_ACTIONS.setIncentives([carried('x')]), INCENTIVES_ACTIONS.clearIncentives())
  expect(filled.incentives).toEqual(initialStates.incentives)
})
