import { Place, renderScreen } from '@kuvo/render-screen'
import { DepositAccountStatus } from '@kuvo/shared-bff-util-documents'
import { snackbar } from '@kuvo/ui-kit'
import { fakeServer } from '@kuvo/util-fake-server'
import { FeatureModuleDepositsBreBRoutes as Routes } from '@kuvo/util-navigation'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { setStringAsync } from 'expo-clipboard'
import type { ComponentProps } from 'react'
import { safeParse } from 'valibot'
import { BreBNavigation } from '.'
import { Components } from './components/Components'
import { BreBKeyCancelSchema } from './screens/cancel/BreBKeyCancelContext'

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }))

const server = fakeServer()

const entry = (type: string, registrationStatus: string, status?: string) => ({
  type,
  registrationStatus,
  suggestedKeyValue: `value of ${type}`,
  registeredKey: status ? { id: type, type, value: `value of ${type}`, status, createdAt: '2026-12-01' } : null,
})
const keys = (registered: object[], available: object[] = []) => ({
  getAccountBreBKeys: {
    keysAvailableToRegister: available,
    keysAlreadyRegistered: registered,
    keysNotAvailableToRegister: [],
  },
})
const mail = entry('MAIL', 'REGISTERED', 'ACTIVE')

const open = (route?: string) =>
  renderScreen(BreBNavigation, {
    route: 'FEATURE_MODULE_DEPOSITS_BRE_B',
    params: route ? { screen: route } : undefined,
    others: { BEFORE: Place },
    state: { deposits: { accountId: 'savings' } },
  })
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }))

beforeEach(() => {
  server.graphql('listTransactions', { listTransactions: { edges: [], pageInfo: { hasNextPage: false } } })
})

test.each([
  [
    'could have a first key learns what it is',
    keys([], [entry('MAIL', 'AVAILABLE')]),
    undefined,
    Routes.KEYS_ONBOARDING,
  ],
  ['has one begins at the home', keys([mail]), undefined, Routes.BRE_B_KEYS_HOME],
  ['can have none begins at the home', keys([]), undefined, Routes.BRE_B_KEYS_HOME],
  ['is led to a sheet without a key gets the home', keys([mail]), Routes.KEYS_BLOCK, Routes.BRE_B_KEYS_HOME],
  [
    'is led to a result without a key gets the home',
    keys([mail]),
    Routes.BRE_B_KEY_REGISTERED_FEEDBACK,
    Routes.BRE_B_KEYS_HOME,
  ],
])('whoever %s', async (_, answer, route, expected) => {
  server.graphql('getAccountBreBKeys', answer)
  const { place } = await open(route)
  await waitFor(() => expect(place()).toBe(expected))
})

test('keys that couldn’t be read are asked for again, and stay when only a refresh fails', async () => {
  server.graphql('getAccountBreBKeys', server.drop)
  const { queryClient } = await open(Routes.KEYS_LIST)
  await screen.findByText('No pudimos cargar tus llaves')
  server.graphql('getAccountBreBKeys', keys([mail]))
  await press('Intentar de nuevo')
  await screen.findByText('value of MAIL')
  server.graphql('getAccountBreBKeys', server.drop)
  await act(() => queryClient.invalidateQueries())
  expect(screen.getByText('value of MAIL')).toBeOnTheScreen()
})

test('the server’s own value is shown and copied, not the suggested one', async () => {
  const suggested = entry('ALPHANUMERIC', 'AVAILABLE')
  server.graphql('getAccountBreBKeys', keys([mail], [suggested]))
  await open(Routes.REGISTER_BRE_B_KEYS)
  server.graphql('addBreBKey', () => {
    const made = entry('ALPHANUMERIC', 'REGISTERED', 'ACTIVE')
    const withOwnValue = { ...made, registeredKey: { ...made.registeredKey, value: '@LUZ42' } }
    // Nobody answers any more once the key is known to be there.
    let reads = 0
    server.graphql('getAccountBreBKeys', () => (++reads > 2 ? server.drop() : keys([withOwnValue])))
    return { addBreBKey: { transactionId: 'begun' } }
  })
  await press('Registrar: Alfanumérica')
  await screen.findByText('Tu llave ya recibe plata')
  expect(screen.getByText('@LUZ42')).toBeOnTheScreen()
  for (const button of screen.getAllByRole('button', { name: 'Copiar llave' })) {
    jest.mocked(setStringAsync).mockRejectedValueOnce(new Error('Not allowed'))
    await fireEvent.press(button)
    expect(setStringAsync).toHaveBeenLastCalledWith('@LUZ42')
    expect(await screen.findByText(/^Mantenla presionada/)).toBeOnTheScreen()
    await act(() => snackbar.clear())
  }
})

test('a key that is in the making since an earlier press is waited for when the server refuses another', async () => {
  server.graphql('getAccountBreBKeys', keys([mail], [entry('PHONE', 'AVAILABLE')]))
  await open(Routes.REGISTER_BRE_B_KEYS)
  server.graphql('addBreBKey', () => {
    server.graphql('getAccountBreBKeys', () => {
      server.graphql('getAccountBreBKeys', keys([mail, entry('PHONE', 'REGISTERED', 'ACTIVE')]))
      return keys([mail], [entry('PHONE', 'IN_PROGRESS')])
    })
    return { errors: [{ message: 'taken', extensions: { code: 'KEY_TYPE_TAKEN' } }] }
  })
  await press('Registrar: Celular')
  expect(await screen.findByText('Tu llave ya recibe plata')).toBeOnTheScreen()
})

test('no link says that the key chosen last takes money', async () => {
  server.graphql('getAccountBreBKeys', keys([entry('MAIL', 'REGISTERED', 'BLOCKED')]))
  const { navigation, place } = await open(Routes.KEYS_LIST)
  await press('Opciones: Correo')
  await screen.findByText('Desbloquearla')
  const link = { screen: Routes.BRE_B_KEY_REGISTERED_FEEDBACK, path: '/link' }
  await act(() => navigation.navigate('FEATURE_MODULE_DEPOSITS_BRE_B', link))
  await waitFor(() => expect(place()).toBe(Routes.BRE_B_KEYS_HOME))
})

test('a subject opens with its own questions, wherever one without any stands before it', async () => {
  const content = '# Llaves\n## Uno\n### ¿A?\nSí.\n## Nada\nUn aviso.\n## Dos\n### ¿B?\nNo.'
  server.graphql('getAccountBreBKeys', keys([mail]))
  server.graphql('GetFeatureFaq', { getDepositsFaq: { content, updatedAt: '2026-03-02' } })
  await open(Routes.KEYS_FAQS)
  expect(await screen.findByText('Un aviso.')).toBeOnTheScreen()
  expect(screen.queryByRole('button', { name: 'Nada' })).toBeNull()
  await press('Dos')
  expect(await screen.findByText('¿B?')).toBeOnTheScreen()
})

describe('a key that is to be blocked', () => {
  afterEach(() => jest.useRealTimers())

  test('is called blocked when the list shows it, and not after a minute either', async () => {
    server.graphql('getAccountBreBKeys', keys([mail]))
    server.graphql('blockBreBKey', { blockBreBKey: { transactionId: 'begun' } })
    await open(Routes.KEYS_LIST)
    await press('Opciones: Correo')
    await press('Bloquearla por un tiempo')
    await screen.findByText('¿Bloquear esta llave?')
    jest.useFakeTimers()
    await press('Bloquear')
    const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
    await pass(10_000)
    expect(screen.getByText(/^Estamos en eso/)).toBeOnTheScreen()
    expect(screen.queryByText('Tu llave está bloqueada')).toBeNull()
    await pass(55_000)
    expect(screen.getByText('Tu llave aún no está bloqueada')).toBeOnTheScreen()
  })

  test('is waited for no longer when its answer never comes', async () => {
    server.graphql('getAccountBreBKeys', keys([mail]))
    server.graphql('blockBreBKey', () => new Promise(() => {}))
    await open(Routes.KEYS_LIST)
    await press('Opciones: Correo')
    await press('Bloquearla por un tiempo')
    await screen.findByText('¿Bloquear esta llave?')
    jest.useFakeTimers()
    await press('Bloquear')
    for (let second = 0; second < 65; second++) await act(() => jest.advanceTimersByTimeAsync(1000))
    expect(screen.getByText('Tu llave aún no está bloqueada')).toBeOnTheScreen()
  })
})

test.each([
  ['', '', false],
  ['bad-experience', '', true],
  ['other', '', false],
  ['other', ' ', true],
])('the reason "%s" with the words "%s"', (reason, otherReason, isEnough) => {
  expect(safeParse(BreBKeyCancelSchema, { reason, otherReason }).success).toBe(isEnough)
})

test('the account’s actions hold their places while it loads, and none without an account', async () => {
  const { DepositsActions } = Components
  const Row = (props: Partial<ComponentProps<typeof DepositsActions>>) => (
    <DepositsActions blockedOperations={['cash-out']} {...props} />
  )
  await renderScreen(() => (
    <>
      <Row isLoading status={DepositAccountStatus.Active} />
      <Row />
    </>
  ))
  expect(screen.queryAllByRole('button')).toHaveLength(0)
  await renderScreen(() => <Row status={DepositAccountStatus.Active} />)
  expect(screen.getAllByRole('button')).toHaveLength(4)
  expect(screen.getByRole('button', { name: 'Enviar' })).toBeDisabled()
})
