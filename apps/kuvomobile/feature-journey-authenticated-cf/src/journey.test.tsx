import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { depositsStore } from '@kuvo/feature-module-account-information'
import { marketplaceStore } from '@kuvo/feature-module-marketplace'
import { renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { FeatureJourneyAuthenticatedFCStackNavigator } from '.'

const server = fakeServer()

beforeEach(async () => {
  AppStorage.setProvider('ASYNC_STORAGE')
  await AppStorage.clear()
  await AppStorage.setItem(StorageKeys.USER_ONBOARDED, 'true')
})

const amount = {
  currency: 'COP',
  raw: 5000,
  formatted: { default: '$ 5.000', full: '$ 5.000', integer: '5.000', decimals: '' },
}
const account = {
  accountId: 'a-1',
  accountNumber: '42',
  type: 'SAVINGS',
  status: 'ACTIVE',
  balance: { available: amount, onHold: amount, total: amount },
}

function answer(accountStage: string, accountDetail: object | null = null) {
  server.graphql('GetDepositsAccount', { getDepositsAccount: { accountStage, accountProcess: null, accountDetail } })
  server.graphql('getAccount', { getAccount: { account } })
  server.graphql('listTransactions', { listTransactions: { edges: [], pageInfo: { hasNextPage: false } } })
  server.graphql('getPendingNotifications', { getPendingNotifications: [] })
}

const open = () =>
  renderScreen(FeatureJourneyAuthenticatedFCStackNavigator, {
    reducers: { deposits: depositsStore, marketplace: marketplaceStore },
    state: { auth: { id: 's1', isLoggedIn: true, isLoggedInAsFC: true, role: 'LEAD', firstName: 'SOFÍA' } },
  })
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }))

test('a saver is introduced once, then sees their money, and hides it', async () => {
  await AppStorage.clear()
  answer('ACTIVE', account)
  await open()
  for (const name of ['Ver cómo funciona', 'Siguiente', 'Siguiente', 'Empezar']) await press(name)
  expect(await screen.findByText('$ 5.000')).toBeOnTheScreen()
  expect(screen.getByText('Sofía')).toBeOnTheScreen()
  await press('Ocultar los valores')
  expect(screen.getByText('$ ****,**')).toBeOnTheScreen()
  await waitFor(async () => expect(await AppStorage.getItem(StorageKeys.USER_ONBOARDED)).toBe('true'))
  // The first to read the screens' code.
})

test('savings that couldn’t be read say so on the home, and a press asks again', async () => {
  server.graphql('GetDepositsAccount', server.drop)
  await open()
  const failed = await screen.findByRole('button', { name: /No pudimos/ })
  answer('ACTIVE', account)
  await fireEvent.press(failed)
  await fireEvent.press(await screen.findByText('$ 5.000'))
  expect(await screen.findByText('Movimientos')).toBeOnTheScreen()
  // A tab is left by the tabs.
  expect(screen.queryByRole('button', { name: 'Volver' })).toBeNull()
})

test('money that came in meanwhile is there on the way back home', async () => {
  answer('ACTIVE', account)
  const { navigation } = await open()
  await fireEvent.press(await screen.findByText('$ 5.000'))
  await screen.findByText('Aún no tienes movimientos')
  const available = { ...amount, formatted: { ...amount.formatted, default: '$ 9.000' } }
  server.graphql('getAccount', { getAccount: { account: { ...account, balance: { ...account.balance, available } } } })
  await act(() => navigation.navigate('FEATURE_JOURNEY_AUTHENTICATED_HOME'))
  expect(await screen.findByText('$ 9.000')).toBeOnTheScreen()
})

test('whose opening has begun goes on with it from the home, on a new phone too', async () => {
  // Nobody is shown around an account that they don't have yet.
  await AppStorage.clear()
  answer('IN_PROGRESS')
  server.graphql('getDepositsAccountFeatures', server.drop)
  server.graphql('getCanCreateAccount', server.drop)
  const { place } = await open()
  await press(/Termina de abrir/)
  await waitFor(() => expect(place()).toBe('FEATURE_MODULE_ACQUISITION_DEPOSIT_ACCOUNT_PRODUCT_INFO'))
})

test('pockets are a tab of the page and a stack of their own', async () => {
  answer('ACTIVE', account)
  server.graphql('getPockets', { getAccountsV2: { accounts: [] } })
  server.graphql('getPocketsAvailability', { getPocketsAvailability: { slots: 5 } })
  const { navigation, place } = await open()
  await screen.findByText('$ 5.000')
  await act(() => navigation.navigate('FEATURE_MODULE_DEPOSITS_POCKETS'))
  expect(await screen.findByRole('tab', { name: 'Bolsillos', selected: true })).toBeOnTheScreen()
  await act(() =>
    navigation.navigate('FEATURE_MODULE_DEPOSITS_POCKETS', { screen: 'FEATURE_MODULE_DEPOSITS_POCKET_DETAIL' }),
  )
  await waitFor(() => expect(place()).toBe('FEATURE_MODULE_DEPOSITS_POCKET_DETAIL'))
})
