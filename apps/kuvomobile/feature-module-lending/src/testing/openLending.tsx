/*
 * Renders a lending screen for a test inside the providers that it may need: store, server client,
 * query cache, modals, toasts and navigation. The client's data is dispatched before the render,
 * so the first draw already has it. The returned store lets a test change that data later, and
 * `place` tells where the navigation has led.
 */
import { ApolloProvider, createGqlClientInstance } from '@kuvo/data-access-graphql'
import { initialStates } from '@kuvo/shared-state'
import { ToastProvider } from '@kuvo/ui-components'
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import { Envs } from '@kuvo/util-environment'
import { createKuvoStackNavigator } from '@kuvo/util-navigation'
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { render } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { Provider } from 'react-redux'
import { type ClientData, lendingSlice, lendingStore } from '../state/lendingSlice'

const Stack = createKuvoStackNavigator()
/**
 * Made once for the module, while each call of `openLending` gets a new store and a new query
 * client.
 */
const gqlClient = createGqlClientInstance({ provider: 'STANDARD', serverUri: Envs.BFF_GQL_URI })
/**
 * Draws nothing; it gives the navigator a second route that a test can arrive at.
 */
const Elsewhere = () => null

/** Opens a screen or a widget of lending for a client; `place` says where the person is then. */
export async function openLending(Screen: ComponentType, client: ClientData, params: object = {}) {
  const store = configureStore({
    reducer: combineReducers({
      // Ignores every action, so the same client user stays signed in whatever a test dispatches.
      auth: (state = { ...initialStates.auth, id: 'ana', role: 'CLIENT_USER' }) => state,
      lending: lendingStore,
    }),
  })
  store.dispatch(lendingSlice.actions.updateClientDataBulk(client))
  const container = createNavigationContainerRef<ParamListBase>()
  // With an endless time, no cleanup timer is set for finished mutations, which could otherwise
  // keep the test process waiting.
  const queryClient = new QueryClient({ defaultOptions: { mutations: { gcTime: Number.POSITIVE_INFINITY } } })
  await render(
    <Provider store={store}>
      <ApolloProvider client={gqlClient}>
        <QueryClientProvider client={queryClient}>
          <ModalProvider>
            <ToastProvider>
              <NavigationContainer ref={container}>
                <Stack.Navigator screenOptions={{ headerShown: false }}>
                  <Stack.Screen name="SCREEN" component={Screen} initialParams={params} />
                  <Stack.Screen name="FEATURE_JOURNEY_CHECKOUT_MAIN" component={Elsewhere} />
                </Stack.Navigator>
              </NavigationContainer>
            </ToastProvider>
          </ModalProvider>
        </QueryClientProvider>
      </ApolloProvider>
    </Provider>,
  )
  // Asks the container at the moment of the call, so it has to be called again after each
  // navigation.
  return { store, place: () => container.getCurrentRoute() }
}
