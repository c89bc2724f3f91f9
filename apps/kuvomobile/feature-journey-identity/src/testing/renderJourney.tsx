import { ApolloProvider, GqlClientProvider, initGqlClient } from '@kuvo/data-access-graphql'
import { AppStorage } from '@kuvo/data-access-storage'
import { authStore, BiometricAuthProvider } from '@kuvo/feature-module-auth'
import { initialStates } from '@kuvo/shared-state'
import { AppEncryption } from '@kuvo/util-encryption'
import { Envs } from '@kuvo/util-environment'
import { createKuvoStackNavigator } from '@kuvo/util-navigation'
import { NavigationContainer } from '@react-navigation/native'
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { type ComponentType, Fragment, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { FeatureModuleAuthStackNavigator } from '../navigation/FeatureModuleAuthStackNavigator'

AppStorage.setProvider('ASYNC_STORAGE')

const gqlClient = initGqlClient({ provider: GqlClientProvider.STANDARD, serverUri: Envs.BFF_GQL_URI, links: [] })
const Stack = createKuvoStackNavigator()
const forTheTest = { gcTime: Number.POSITIVE_INFINITY }

interface Options {
  /** One screen in the journey’s place. */
  component?: ComponentType
  Wrapper?: ComponentType<{ children: ReactNode }>
}

/** The whole journey as the app’s root shows it, in front of a fake server. */
export async function renderJourney({ component = FeatureModuleAuthStackNavigator, Wrapper = Fragment }: Options = {}) {
  const store = configureStore({
    reducer: combineReducers({
      auth: authStore,
      main: (state = initialStates.main) => state,
      checkout: (state = initialStates.checkout) => state,
    }),
    middleware: (defaults) => defaults({ serializableCheck: false }),
  })
  const queryClient = new QueryClient({ defaultOptions: { queries: forTheTest, mutations: forTheTest } })
  const view = await render(
    <Provider store={store}>
      <ApolloProvider client={gqlClient}>
        <QueryClientProvider client={queryClient}>
          <BiometricAuthProvider>
            <NavigationContainer>
              <Stack.Navigator>
                <Stack.Screen name="FEATURE_JOURNEY_IDENTITY" component={component} />
              </Stack.Navigator>
            </NavigationContainer>
          </BiometricAuthProvider>
        </QueryClientProvider>
      </ApolloProvider>
    </Provider>,
    { wrapper: Wrapper },
  )
  return { ...view, store }
}

/** As the server sends what is private. */
export const encrypted = (text: string) => AppEncryption.encryptAes(Envs.USER_INFORMATION_ENCRYPTION_KEY, text)

/** Buttons keep their words together with blanks that don’t break. */
export const pressButton = async (label: string) => fireEvent.press(await screen.findByRole('button', { name: label }))
