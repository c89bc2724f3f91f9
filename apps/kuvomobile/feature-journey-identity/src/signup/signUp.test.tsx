/*
 * Walks through a whole sign-up against a fake server whose answer to CreateUser gets lost. The
 * variable `journey` holds what the server says at the moment: goTo changes it, and each poll
 * reads it. The test fills in the screens one by one, waits until polling goes on after the
 * request, and then looks at the requests that were recorded.
 */
import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { AppEncryption } from '@kuvo/util-encryption'
import { Envs } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { StrictMode } from 'react'
import { pressButton, renderJourney } from '../testing/renderJourney'

const server = fakeServer()
const PREFIX = 'FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION'
let journey = { screen: '', status: '', updatedAt: '' }
let moves = 0

/** The server leads to this screen, also when it is the same again. */
function goTo(name: string, status = 'IN_PROGRESS') {
  // Each move gets a new time, '1', then '2', so that shouldSkipScreen takes the same screen for
  // news.
  moves += 1
  journey = { screen: name, status, updatedAt: String(moves) }
}

const requestsOf = (operation: string) => server.requests.filter(({ operationName }) => operationName === operation)
const type = async (label: string, text: string) => fireEvent.changeText(await screen.findByLabelText(label), text)

beforeEach(() => {
  ToggleAccessorFactory('STORAGE', { CREATE_PASSWORD_ON_ACCOUNT_CREATION_RELEASE: 'on' })
  server.graphql('StartAccountCreationJourney', {
    startAccountCreationJourney: { journeyId: 'journey-1', secret: 'secret-1' },
  })
  // A function, so that each poll gets the journey as it is then, not as it was at setup.
  server.graphql('GetAccountCreationJourneyScreen', () => ({
    getAccountCreationJourneyScreen: { ...journey, recipient: null, hashedSecret: 'hash' },
  }))
})

/**
 * Counts from the first such request: poll, CreateUser, poll, poll, poll gives 3. If it was never
 * sent, indexOf is -1 and only the last name is looked at, so the result is at most 1.
 */
function pollsSince(operation: string) {
  const names = server.requests.map(({ operationName }) => operationName)
  return names.slice(names.indexOf(operation)).filter((name) => name === 'GetAccountCreationJourneyScreen').length
}

async function startSignUp() {
  // In strict mode effects run twice. React Native’s own components complain about it.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  await renderJourney({ Wrapper: StrictMode })
  await pressButton('Crear mi cuenta')
  await type('Número de celular', '+57 310 555 4821')
  await pressButton('Recibir código')
}

test('one account is asked for, though the answer gets lost and effects run twice', async () => {
  server.graphql('CreateUser', () => {
    // The status changes before the answer is dropped; the check after the error then finds an
    // account on its way and doesn't ask again.
    goTo(`${PREFIX}_UNIQUE_PROFILE`, 'CREATING_USER')
    return server.drop()
  })
  goTo(`${PREFIX}_UNIQUE_PROFILE`)
  await startSignUp()
  await screen.findByText('Ahora, cuéntanos quién eres')
  await pressButton('Continuar')
  await type('Número de cédula', '1032456789')
  await type('Número de cédula, otra vez', '1032456789')
  await pressButton('Continuar')
  // The spaces are there on purpose: the request must carry 'María José' without them.
  await type('Primer nombre', ' María José ')
  await type('Primer apellido', 'Agüero')
  await pressButton('Continuar')
  await pressButton('Sí, son mis datos')
  await fireEvent.changeText(await screen.findByPlaceholderText('Tu contraseña'), 'Clave1234*')
  await fireEvent.changeText(screen.getByPlaceholderText('Escríbela otra vez'), 'Clave1234*')
  await pressButton('Crear mi cuenta')

  await waitFor(() => expect(pollsSince('CreateUser')).toBeGreaterThan(2))
  // The server still names its last screen; the person goes on waiting.
  expect(screen.getByText('Estamos creando tu cuenta')).toBeOnTheScreen()

  const [request] = requestsOf('CreateUser')
  // The password is taken out because it is encrypted; it is checked below by decrypting it.
  const { password, ...input } = request?.variables.createUserInput ?? {}
  expect(input).toEqual({
    firstName: 'María José',
    firstLastName: 'Agüero',
    nationalIdType: 'CC',
    nationalIdNumber: '1032456789',
    journeyId: 'journey-1',
    legalConsents: [],
  })
  // The request carries the ciphertext as `password`; here it gets back the name that encryptAes
  // gave it.
  const sealed = { ...password, ciphered: password.password }
  expect(await AppEncryption.decryptAes(Envs.USER_INFORMATION_ENCRYPTION_KEY, sealed)).toBe('Clave1234*')
  expect(request?.headers).toMatchObject({ 'x-marketing-source': 'APPSFLYER', 'x-marketing-device-os': 'android' })
  expect(requestsOf('CreateUser')).toHaveLength(1)
})
