/*
 * Drives the whole flow through its screens against a fake server, with placeholder screens
 * standing for the caller and for home. A test that needs answers sets them before it opens the
 * flow, then asks for a code and types one as a person would. What counts afterwards is the text
 * on screen, the place where navigation ended and the store, because the store is where the caller
 * learns the outcome.
 */
import { Place, renderScreen } from '@kuvo/render-screen'
import { EmailVerificationStatus } from '@kuvo/shared-bff-util-documents'
import { emailVerificationActions, emailVerificationStore } from '@kuvo/shared-email-verification-state'
import { fakeServer } from '@kuvo/util-fake-server'
import { createKuvoStackNavigator } from '@kuvo/util-navigation'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { EmailVerificationNavigation } from '.'

const server = fakeServer()
const Savings = createKuvoStackNavigator()

const SavingsScreens = () => (
  <Savings.Navigator>
    <Savings.Screen name="LIMITS" component={Place} />
    <Savings.Screen name="DONE" component={Place} />
  </Savings.Navigator>
)

/**
 * Starts on the caller's first screen and only then navigates into the flow, so there is a stack
 * to return to. The params are spread last, so a test can replace the default legal entity and
 * origin.
 */
async function open(params: object) {
  const app = await renderScreen(SavingsScreens, {
    route: 'SAVINGS',
    others: {
      FEATURE_JOURNEY_AUTHENTICATED_HOME: Place,
      FEATURE_MODULE_EMAIL_VERIFICATION: EmailVerificationNavigation,
    },
    state: { auth: { email: 'ana@correo.co' } },
    reducers: { emailVerification: emailVerificationStore },
  })
  const target = { legalEntity: 'CF', origin: 'LIMITS', ...params }
  await act(() => app.navigation.navigate('FEATURE_MODULE_EMAIL_VERIFICATION', target))
  return app
}

/**
 * Filling the field is all it takes: no test presses a button to have the code checked. The lookup
 * waits, since the field appears only after the start request has been answered.
 */
const type = async (code: string) => fireEvent.changeText(await screen.findByLabelText('Código de 6 números'), code)

test('an earlier success never passes for another reference; only the right code writes it down', async () => {
  server.graphql('StartEmailVerification', { startEmailVerification: { verificationId: 'v1' } })
  server.graphql('ValidateEmailVerificationOtp', ({ validateEmailVerificationInput: { otp } }) => ({
    validateEmailVerificationOtp: { status: otp === '123456' ? 'VALIDATED' : 'WRONG_CODE' },
  }))
  const { store, place } = await open({
    referenceId: 'new',
    onSuccessStackName: 'SAVINGS',
    onSuccessScreenName: 'DONE',
  })
  // The store already says Validated, but for 'old'. The wrong code must leave that untouched, and
  // the right one must put 'new' in its place.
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
  // Three requests in all: one start, then a check for each of the two codes.
  expect(server.requests.map(({ headers }) => headers['x-legal-entity'])).toEqual(['CF', 'CF', 'CF'])
  expect(server.requests[0]?.variables).toEqual({
    startEmailVerificationInput: { origin: 'LIMITS', referenceId: 'new' },
  })
})

test('an answer that brings an error beside its data verifies nobody', async () => {
  server.graphql('StartEmailVerification', { startEmailVerification: { verificationId: 'v1' } })
  // GraphQL may send data and errors together. A VALIDATED status beside an error has to count as
  // a failed check, so the store gets no reference.
  server.graphql('ValidateEmailVerificationOtp', {
    data: { validateEmailVerificationOtp: { status: 'VALIDATED' } },
    errors: [{ message: 'Internal server error' }],
  })
  const { store } = await open({ referenceId: 'new' })
  await fireEvent.press(screen.getByRole('button', { name: 'Recibir código' }))
  await type('123456')
  expect(await screen.findByText(/No pudimos revisar el código/)).toBeOnTheScreen()
  expect(store.getState().emailVerification.referenceId).toBeUndefined()
})

test('whoever leaves while a code is being checked is not taken anywhere, and nothing is verified', async () => {
  server.graphql('StartEmailVerification', { startEmailVerification: { verificationId: 'v1' } })
  // Holds the answer back until release, so that the person can leave between typing the code and
  // the arrival of the VALIDATED status.
  const check = server.hold({ validateEmailVerificationOtp: { status: 'VALIDATED' } })
  server.graphql('ValidateEmailVerificationOtp', check)
  const { store, place, navigation } = await open({
    referenceId: 'new',
    onSuccessStackName: 'SAVINGS',
    onSuccessScreenName: 'DONE',
  })
  await fireEvent.press(screen.getByRole('button', { name: 'Recibir código' }))
  await type('123456')
  await act(() => navigation.navigate('FEATURE_JOURNEY_AUTHENTICATED_HOME'))
  await act(check.release)
  expect(place()).toBe('FEATURE_JOURNEY_AUTHENTICATED_HOME')
  expect(store.getState().emailVerification.referenceId).toBeUndefined()
})

test('a code stays good when asking for another one fails', async () => {
  server.graphql('StartEmailVerification', { startEmailVerification: { verificationId: 'v1' } })
  server.graphql('ValidateEmailVerificationOtp', ({ validateEmailVerificationInput: { otp } }) => ({
    validateEmailVerificationOtp: { status: otp === '123456' ? 'VALIDATED' : 'EXPIRED' },
  }))
  const { store } = await open({ referenceId: 'new' })
  await fireEvent.press(screen.getByRole('button', { name: 'Recibir código' }))
  await type('000000')
  // From here on a new start fails. The verification 'v1' must outlive that: had its id been
  // dropped, the next check would throw before any request was made.
  server.graphql('StartEmailVerification', server.drop)
  await fireEvent.press(await screen.findByRole('button', { name: 'Pedir otro código' }))
  expect(await screen.findByText(/No pudimos enviarte el código/)).toBeOnTheScreen()
  await type('123456')
  await waitFor(() => expect(store.getState().emailVerification.referenceId).toBe('new'))
})

// A stack with a screen leads to that screen. The stack alone shows LIMITS, where the person was
// before. A screen without a stack is not enough to go by and leads home.
test.each([
  ['the screen that the caller named', ['SAVINGS', 'DONE'], 'DONE'],
  ['the stack as it was left', ['SAVINGS'], 'LIMITS'],
  ['home, when only a screen is named', [undefined, 'DONE'], 'FEATURE_JOURNEY_AUTHENTICATED_HOME'],
])('giving up leads to %s', async (_, [abortedProcessStackName, abortedProcessScreenName], expected) => {
  const { place } = await open({ referenceId: 'new', abortedProcessStackName, abortedProcessScreenName })
  await fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }))
  expect(place()).toBe(expected)
})
