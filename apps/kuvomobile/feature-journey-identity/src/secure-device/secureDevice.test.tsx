import { ampli } from '@kuvo/data-access-analytics'
import { ApolloProvider, createGqlClientInstance } from '@kuvo/data-access-graphql'
import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { identityVerificationStore } from '@kuvo/feature-identity-verification'
import { authStore } from '@kuvo/feature-module-auth'
import { AUTH_ACTIONS } from '@kuvo/shared-state'
import { Envs } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import { createKuvoStackNavigator } from '@kuvo/util-navigation'
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { SecureDeviceStackNavigator } from './SecureDeviceStackNavigator'

const server = fakeServer()
const gqlClient = createGqlClientInstance({ provider: 'STANDARD', serverUri: Envs.BFF_GQL_URI })
const container = createNavigationContainerRef<ParamListBase>()
const Root = createKuvoStackNavigator()
const Home = () => <Text>Inicio</Text>

async function openConfirmation() {
  jest.spyOn(ampli.client, 'getDeviceId').mockReturnValue('phone-1')
  const store = configureStore({
    reducer: combineReducers({ auth: authStore, identityVerification: identityVerificationStore }),
  })
  const queryClient = new QueryClient()
  store.dispatch(AUTH_ACTIONS.setAfterLoginRedirection({ active: true, screen: 'FEATURE_MODULE_SECURE_DEVICE' }))
  await render(
    <Provider store={store}>
      <ApolloProvider client={gqlClient}>
        <QueryClientProvider client={queryClient}>
          <NavigationContainer ref={container}>
            <Root.Navigator>
              <Root.Screen name="FEATURE_JOURNEY_AUTHENTICATED_HOME" component={Home} />
              <Root.Screen name="FEATURE_MODULE_SECURE_DEVICE" component={SecureDeviceStackNavigator} />
            </Root.Navigator>
          </NavigationContainer>
        </QueryClientProvider>
      </ApolloProvider>
    </Provider>,
  )
  await act(() =>
    container.navigate('FEATURE_MODULE_SECURE_DEVICE', {
      screen: 'FEATURE_MODULE_IDENTITY_USER_DEVICES_ENROLLMENT_CONFIRMATION',
    }),
  )
  return store
}

test.each([
  ['on', 2],
  ['off', 0],
] as const)('the phone may become active at the second check, with the new look %s', async (newLook, dividers) => {
  ToggleAccessorFactory('STORAGE', { ENABLE_SECURE_DEVICE_V2_UI_RELEASE: newLook })
  let checks = 0
  server.graphql('IsDeviceEnrolledForCurrentUser', ({ deviceId }) => {
    checks += 1
    return { isDeviceEnrolledForCurrentUser: deviceId === 'phone-1' && checks > 1 }
  })
  const store = await openConfirmation()
  expect(store.getState().auth.loginAfterRedirection?.active).toBe(false)
  expect(await screen.findByTestId('enrollment-confirmation')).toBeOnTheScreen()
  expect(screen.queryAllByTestId('enrollment-confirmation-divider')).toHaveLength(dividers)

  await fireEvent.press(screen.getByRole('button', { name: 'Ir al inicio' }))
  expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(['FEATURE_JOURNEY_AUTHENTICATED_HOME'])
})

test('after four checks it says that the phone is not active yet, and checks again when asked', async () => {
  server.graphql('IsDeviceEnrolledForCurrentUser', { isDeviceEnrolledForCurrentUser: false })
  await openConfirmation()
  expect(await screen.findByText('Tu celular aún no está activo')).toBeOnTheScreen()
  expect(server.requests).toHaveLength(4)

  server.graphql('IsDeviceEnrolledForCurrentUser', { isDeviceEnrolledForCurrentUser: true })
  await fireEvent.press(screen.getByRole('button', { name: 'Revisar otra vez' }))
  expect(await screen.findByTestId('enrollment-confirmation')).toBeOnTheScreen()
})
