/*
 * Opens the secure device stack at its confirmation screen against a fake server and follows the
 * check to what the person sees. The tests rest on the retry rule: one check and up to three
 * retries, without a delay between them. The state begins as after a login that redirected here.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { identityVerificationStore } from '@kuvo/feature-identity-verification'
import { authStore } from '@kuvo/feature-module-auth'
import { Place, renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { fireEvent, screen } from '@testing-library/react-native'
import { SecureDeviceStackNavigator } from './SecureDeviceStackNavigator'

const server = fakeServer()

function openConfirmation() {
  // Without a device id the check stays disabled, so there must be one before the screen renders.
  jest.spyOn(ampli.client, 'getDeviceId').mockReturnValue('phone-1')
  return renderScreen(SecureDeviceStackNavigator, {
    route: 'FEATURE_MODULE_SECURE_DEVICE',
    params: { screen: 'FEATURE_MODULE_IDENTITY_USER_DEVICES_ENROLLMENT_CONFIRMATION' },
    others: { FEATURE_JOURNEY_AUTHENTICATED_HOME: Place },
    reducers: { auth: authStore, identityVerification: identityVerificationStore },
    state: { auth: { loginAfterRedirection: { active: true, screen: 'FEATURE_MODULE_SECURE_DEVICE' } } },
  })
}

// The second value is the number of dividers: two between three benefits, none in the look without
// a list.
test.each([
  ['on', 2],
  ['off', 0],
] as const)('the phone may become active at the second check, with the new look %s', async (newLook, dividers) => {
  ToggleAccessorFactory('STORAGE', { ENABLE_SECURE_DEVICE_V2_UI_RELEASE: newLook })
  let checks = 0
  // The first answer is no and the second yes, so only a retry can bring the confirmation. Another
  // device id would get a no each time.
  server.graphql('IsDeviceEnrolledForCurrentUser', ({ deviceId }) => {
    checks += 1
    return { isDeviceEnrolledForCurrentUser: deviceId === 'phone-1' && checks > 1 }
  })
  const { store, navigation } = await openConfirmation()
  // The stack clears the redirection on focus, though the state began with it active.
  expect(store.getState().auth.loginAfterRedirection?.active).toBe(false)
  expect(await screen.findByTestId('enrollment-confirmation')).toBeOnTheScreen()
  expect(screen.queryAllByTestId('enrollment-confirmation-divider')).toHaveLength(dividers)

  await fireEvent.press(screen.getByRole('button', { name: 'Ir al inicio' }))
  // Home is the only route left, so there is no way back into the enrolment.
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['FEATURE_JOURNEY_AUTHENTICATED_HOME'])
})

test('after four checks it says that the phone is not active yet, and checks again when asked', async () => {
  server.graphql('IsDeviceEnrolledForCurrentUser', { isDeviceEnrolledForCurrentUser: false })
  await openConfirmation()
  expect(await screen.findByText('Tu celular aún no está activo')).toBeOnTheScreen()
  // One check and three retries.
  expect(server.requests).toHaveLength(4)

  // The new answer must be in place before the press, which sends the next request.
  server.graphql('IsDeviceEnrolledForCurrentUser', { isDeviceEnrolledForCurrentUser: true })
  await fireEvent.press(screen.getByRole('button', { name: 'Revisar otra vez' }))
  expect(await screen.findByTestId('enrollment-confirmation')).toBeOnTheScreen()
})
