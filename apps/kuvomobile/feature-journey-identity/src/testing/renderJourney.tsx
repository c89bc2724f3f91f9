import { ApolloProvider, GqlClientProvider, initGqlClient } from '@kuvo/data-access-graphql'
import { AppStorage } from '@kuvo/data-access-storage'
import { authStore } from '@kuvo/feature-module-auth'
import { initialStates } from '@kuvo/shared-state'
import { AppEncryption } from '@kuvo/util-encryption'
import { Envs } from '@kuvo/util-environment'
import { createKuvoStackNavigator } from '@kuvo/util-navigation'
import { NavigationContainer } from '@react-navigation/native'
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { fireEvent, render, screen } from '@testing-library/react-native'
import i18next from 'i18next'
import { type ComponentType, Fragment, type ReactNode } from 'react'
import { initReactI18next } from 'react-i18next'
import { Provider } from 'react-redux'
import biometricTexts from '../biometrics/texts.es.json'
import loginTexts from '../login/texts.es.json'
import { IdentityJourney } from '../navigation/IdentityJourney'
import passwordTexts from '../passwords/texts.es.json'
import signupTexts from '../signup/texts.es.json'
import ownTexts from '../texts.es.json'

AppStorage.setProvider('ASYNC_STORAGE')
void i18next.use(initReactI18next).init({ lng: 'es', resources: {}, initAsync: false })
for (const file of [ownTexts, biometricTexts, loginTexts, passwordTexts, signupTexts]) {
  for (const [namespace, texts] of Object.entries(file)) i18next.addResourceBundle('es', namespace, texts, true)
}

const Stack = createKuvoStackNavigator()

/** The whole journey as the app’s root shows it, in front of a fake server. */
export async function renderJourney({ Wrapper = Fragment as ComponentType<{ children: ReactNode }> } = {}) {
  const store = configureStore({
    reducer: combineReducers({
      auth: authStore,
      main: (state = initialStates.main) => state,
      checkout: (state = initialStates.checkout) => state,
    }),
    middleware: (defaults) => defaults({ serializableCheck: false }),
  })
  const gqlClient = initGqlClient({ provider: GqlClientProvider.STANDARD, serverUri: Envs.BFF_GQL_URI, links: [] })
  const queryClient = new QueryClient()
  const view = await render(
    <Provider store={store}>
      <ApolloProvider client={gqlClient}>
        <QueryClientProvider client={queryClient}>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="FEATURE_JOURNEY_IDENTITY" component={IdentityJourney} />
            </Stack.Navigator>
          </NavigationContainer>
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
