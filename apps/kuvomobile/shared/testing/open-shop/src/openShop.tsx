import { ApolloProvider, createGqlClientInstance, GqlClientProvider } from '@kuvo/data-access-graphql'
import { authStore } from '@kuvo/feature-module-auth'
import { incentivesStore, marketplaceStore, searchAndFiltersStore } from '@kuvo/shared-feature-marketplace'
import { initialStates, type SharedState } from '@kuvo/shared-state'
import { Envs } from '@kuvo/util-environment'
import { NavigationContainer } from '@react-navigation/native'
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'

/** The shop's slices with what stands around a screen, for one test. */
export function openShop({ auth, lending, ...given }: Partial<SharedState> = {}) {
  const reducer = combineReducers({
    auth: authStore,
    incentives: incentivesStore,
    marketplace: marketplaceStore,
    searchAndFilters: searchAndFiltersStore,
    lending: () => lending ?? initialStates.lending,
  })
  const { incentives, marketplace, searchAndFilters } = { ...initialStates, ...given }
  const store = configureStore({
    reducer,
    preloadedState: { auth: { ...initialStates.auth, ...auth }, incentives, marketplace, searchAndFilters },
    // The server's records are frozen by the store, not checked.
    middleware: (own) => own({ serializableCheck: false, immutableCheck: false }),
  })
  const gqlClient = createGqlClientInstance({ provider: GqlClientProvider.STANDARD, serverUri: Envs.BFF_GQL_URI })
  const queryClient = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: 0 } } })
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <ApolloProvider client={gqlClient}>
        <QueryClientProvider client={queryClient}>
          <NavigationContainer>{children}</NavigationContainer>
        </QueryClientProvider>
      </ApolloProvider>
    </Provider>
  )
  return { store, queryClient, wrapper }
}
