import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { fakeServer } from '@kuvo/util-fake-server'
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { encrypted, pressButton, renderJourney } from '../testing/renderJourney'

const server = fakeServer()

const answerAbout = (hasPassword: boolean) =>
  server.graphql('GetUserLoginInformation', async () => ({
    getUserLoginInformation: {
      isPasswordSet: await encrypted(String(hasPassword)),
      isEmailVerified: await encrypted('false'),
    },
  }))

async function enterId() {
  await pressButton('Ya tengo cuenta')
  await fireEvent.changeText(await screen.findByTestId('national-id-input'), '1032456789')
  await pressButton('Continuar')
}

beforeAll(() => {
  ToggleAccessorFactory('STORAGE', { LOGIN_WITH_PASSWORD_RELEASE: 'on', ENROLL_SECURE_DEVICE_RELEASE: 'on' })
})

test('an id whose phone can’t be found gets no code', async () => {
  answerAbout(false)
  server.graphql('GetPhoneByNationalId', { getPhoneByNationalId: null })
  await renderJourney()
  await enterId()
  expect(await screen.findByText('No pudimos seguir')).toBeOnTheScreen()
  expect(server.requests.map(({ url }) => url)).not.toContainEqual(expect.stringContaining('passwordless'))
})

test.each([
  ['was not started', { resetPassword: { initiated: false } }, 'No pudimos seguir'],
  ['was refused', { errors: [{ message: 'down' }] }, 'No pudimos seguir'],
  ['is on its way', { resetPassword: { initiated: true } }, 'Revisa tu WhatsApp'],
])('a password reset that %s says so', async (_, answer, title) => {
  answerAbout(true)
  server.graphql('SendPasswordResetWhatsapp', answer)
  await renderJourney()
  await enterId()
  await pressButton('Olvidé mi contraseña')
  expect(await screen.findByText(title)).toBeOnTheScreen()
})

test('where a login leads is settled before the person’s own journey opens', async () => {
  answerAbout(true)
  const user = {
    id: 'ana',
    document: { nationalIdType: 'CC', nationalIdNumber: '1032456789' },
    firstName: 'Ana',
    firstLastName: 'Gómez',
    phoneNumber: '+573000000001',
    role: 'LEAD',
  }
  server.rest('POST', '/oauth/token', { access_token: 'access', refresh_token: 'refresh' })
  server.graphql('Login', { login: { user, kuvoToken: 'kuvo' } })
  server.graphql('CreateSession', { createSession: { success: true } })
  server.graphql('IsDeviceEnrolledForCurrentUser', { isDeviceEnrolledForCurrentUser: false })

  const { store } = await renderJourney()
  const redirections: unknown[] = []
  store.subscribe(() => {
    const { isLoggedIn, loginAfterRedirection } = store.getState().auth
    if (isLoggedIn) redirections.push(loginAfterRedirection?.screen)
  })
  await enterId()
  await fireEvent.changeText(await screen.findByPlaceholderText('Tu contraseña'), 'Kuvo2025*')
  await pressButton('Entrar')
  await waitFor(() => expect(redirections).toEqual(['FEATURE_MODULE_SECURE_DEVICE']))
})
