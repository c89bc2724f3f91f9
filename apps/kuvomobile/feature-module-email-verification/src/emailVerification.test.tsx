import { ApolloProvider, createGqlClientInstance } from '@kuvo/data-access-graphql'
import { EmailVerificationStatus } from '@kuvo/shared-bff-util-documents'
import { emailVerificationActions, emailVerificationStore } from '@kuvo/shared-email-verification-state'
import { initialStates } from '@kuvo/shared-state'
import { Envs } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import { createKuvoStackNavigator, useKuvoRoute } from '@kuvo/util-navigation'
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { EmailVerificationNavigation } from '.'

const server = fakeServer()
const gqlClient = createGqlClientInstance({ provider: 'STANDARD', serverUri: Envs.BFF_GQL_URI })
const container = createNavigationContainerRef<ParamListBase>()
const Root = createKuvoStackNavigator()
const Savings = createKuvoStackNavigator()

const Page = () => <Text>{useKuvoRoute().name}</Text>
const SavingsScreens = () => (
  <Savings.Navigator>
    <Savings.Screen name="LIMITS" component={Page} />
    <Savings.Screen name="DONE" component={Page} />
  </Savings.Navigator>
)

async function open(params: object) {
  const store = configureStore({
    reducer: combineReducers({
      auth: (state = { ...initialStates.auth, email: 'ana@correo.co' }) => state,
      emailVerification: emailVerificationStore,
    }),
  })
  const queryClient = new QueryClient({ defaultOptions: { mutations: { gcTime: Number.POSITIVE_INFINITY } } })
  await render(
    <Provider store={store}>
      <ApolloProvider client={gqlClient}>
        <QueryClientProvider client={queryClient}>
          <NavigationContainer ref={container}>
            <Root.Navigator>
              <Root.Screen name="FEATURE_JOURNEY_AUTHENTICATED_HOME" component={Page} />
              <Root.Screen name="SAVINGS" component={SavingsScreens} />
              <Root.Screen name="FEATURE_MODULE_EMAIL_VERIFICATION" component={EmailVerificationNavigation} />
            </Root.Navigator>
          </NavigationContainer>
        </QueryClientProvider>
      </ApolloProvider>
    </Provider>,
  )
  await act(() => container.navigate('SAVINGS'))
  await act(() =>
    container.navigate('FEATURE_MODULE_EMAIL_VERIFICATION', { legalEntity: 'CF', origin: 'LIMITS', ...params }),
  )
  return store
}

const type = async (code: string) => fireEvent.changeText(await screen.findByLabelText('Código de 6 números'), code)
const place = () => container.getCurrentRoute()?.name

test('an earlier success never passes for another reference; only the right code writes it down', async () => {
  server.graphql('StartEmailVerification', { startEmailVerification: { verificationId: 'v1' } })
  server.graphql('ValidateEmailVerificationOtp', ({ validateEmailVerificationInput: { otp } }) => ({
    validateEmailVerificationOtp: { status: otp === '123456' ? 'VALIDATED' : 'WRONG_CODE' },
  }))
  const store = await open({ referenceId: 'new', onSuccessStackName: 'SAVINGS', onSuccessScreenName: 'DONE' })
  const earlier = { referenceId: 'old', status: EmailVerificationStatus.Validated }
  store.dispatch(emailVerificationActions.setReferenceId(earlier))
  store.dispatch(emailVerificationActions.setStatus(earlier))

  await fireEvent.press(screen.getByRole('button', { name: 'Recibir código' }))
  await type('000000')
  expect(await screen.findByText(/Ese código no es/)).toBeOnTheScreen()
  expect(store.getState().emailVerification).toEqual(earlier)

  await type('123456')
  await waitFor(() => expect(place()).toBe('DONE'))
  expect(store.getState().emailVerification).toEqual({ ...earlier, referenceId: 'new' })
  expect(server.requests.map(({ headers }) => headers['x-legal-entity'])).toEqual(['CF', 'CF', 'CF'])
  expect(server.requests[0]?.variables).toEqual({
    startEmailVerificationInput: { origin: 'LIMITS', referenceId: 'new' },
  })
})

test('an answer that brings an error beside its data verifies nobody', async () => {
  server.graphql('StartEmailVerification', { startEmailVerification: { verificationId: 'v1' } })
  server.graphql('ValidateEmailVerificationOtp', {
    data: { validateEmailVerificationOtp: { status: 'VALIDATED' } },
    errors: [{ message: 'Internal server error' }],
  })
  const store = await open({ referenceId: 'new' })
  await fireEvent.press(screen.getByRole('button', { name: 'Recibir código' }))
  await type('123456')
  expect(await screen.findByText(/No pudimos revisar el código/)).toBeOnTheScreen()
  expect(store.getState().emailVerification.referenceId).toBeUndefined()
})

test('whoever leaves while a code is being checked is not taken anywhere, and nothing is verified', async () => {
  server.graphql('StartEmailVerification', { startEmailVerification: { verificationId: 'v1' } })
  const check = server.hold({ validateEmailVerificationOtp: { status: 'VALIDATED' } })
  server.graphql('ValidateEmailVerificationOtp', check)
  const store = await open({ referenceId: 'new', onSuccessStackName: 'SAVINGS', onSuccessScreenName: 'DONE' })
  await fireEvent.press(screen.getByRole('button', { name: 'Recibir código' }))
  await type('123456')
  await act(() => container.navigate('FEATURE_JOURNEY_AUTHENTICATED_HOME'))
  await act(check.release)
  expect(place()).toBe('FEATURE_JOURNEY_AUTHENTICATED_HOME')
  expect(store.getState().emailVerification.referenceId).toBeUndefined()
})

test('a code stays good when asking for another one fails', async () => {
  server.graphql('StartEmailVerification', { startEmailVerification: { verificationId: 'v1' } })
  server.graphql('ValidateEmailVerificationOtp', ({ validateEmailVerificationInput: { otp } }) => ({
    validateEmailVerificationOtp: { status: otp === '123456' ? 'VALIDATED' : 'EXPIRED' },
  }))
  const store = await open({ referenceId: 'new' })
  await fireEvent.press(screen.getByRole('button', { name: 'Recibir código' }))
  await type('000000')
  server.graphql('StartEmailVerification', server.drop)
  await fireEvent.press(await screen.findByRole('button', { name: 'Pedir otro código' }))
  expect(await screen.findByText(/No pudimos enviarte el código/)).toBeOnTheScreen()
  await type('123456')
  await waitFor(() => expect(store.getState().emailVerification.referenceId).toBe('new'))
})

test.each([
  ['the screen that the caller named', ['SAVINGS', 'DONE'], 'DONE'],
  ['the stack as it was left', ['SAVINGS'], 'LIMITS'],
  ['home, when only a screen is named', [undefined, 'DONE'], 'FEATURE_JOURNEY_AUTHENTICATED_HOME'],
])('giving up leads to %s', async (_, [abortedProcessStackName, abortedProcessScreenName], expected) => {
  await open({ referenceId: 'new', abortedProcessStackName, abortedProcessScreenName })
  await fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }))
  expect(place()).toBe(expected)
})
