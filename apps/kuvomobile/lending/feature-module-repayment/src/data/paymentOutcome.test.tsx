import { getOpenIntentions, openIntentionsOf } from '@kuvo/data-access-graphql'
import { AppStorage } from '@kuvo/data-access-storage'
import { openLending } from '@kuvo/open-lending'
import { Place } from '@kuvo/render-screen'
import { type FinancialStatus, PaymentStatus } from '@kuvo/shared-state'
import { SnackbarProvider, snackbar, snackbarManager } from '@kuvo/ui-kit'
import { fakeServer } from '@kuvo/util-fake-server'
import { FeatureModuleLendingRoutes as Routes } from '@kuvo/util-navigation'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { PaymentUnderWay } from '../card/PaymentUnderWay'
import type { OpenPayment } from './openPayments'
import { useTransaction } from './transactions'
import { usePaymentOutcome } from './usePaymentOutcome'

AppStorage.setProvider('ASYNC_STORAGE')
const server = fakeServer()

let transactions: ReturnType<typeof useTransaction>
let tellOutcome: ReturnType<typeof usePaymentOutcome>
function Home() {
  transactions = useTransaction()
  tellOutcome = usePaymentOutcome()
  return (
    <>
      <PaymentUnderWay />
      <SnackbarProvider />
    </>
  )
}
const debt = { paymentStatus: PaymentStatus.OVERDUE, fullPayment: 90_000 }
const open = (financialStatus: Partial<FinancialStatus> = debt) =>
  openLending(Home, { financialStatus }, {}, { [Routes.REPAY_FEEDBACK]: Place })
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
/** As at the return to the app. */
const look = () =>
  act(async () => {
    for (const payment of await getOpenIntentions()) await tellOutcome(payment as OpenPayment)
  })
const leftOpen = async () => (await getOpenIntentions()).map(({ purpose }) => purpose)

const transaction = { id: 't1', amount: 50_000, paymentMethod: 'PSE', asyncPaymentURL: null, statusReason: null }
const answer = (changes: object | null) => {
  server.graphql('getTransactionStatus', { getTransactionStatus: changes && { ...transaction, ...changes } })
  server.graphql('getCorresponsalPinStatus', {
    getCorresponsalPinStatus: changes && { transactionId: 't1', amount: 50_000, ...changes },
  })
}

let people = 0
beforeEach(async () => {
  await AppStorage.clear()
  people += 1
  openIntentionsOf(`ana-${people}`)
  for (const operation of ['createNequiTransaction', 'createCorresponsalTransaction']) {
    server.graphql(operation, { [operation]: { reference: 'r1' } })
  }
  server.graphql('getPaymentInfo', { getPayment: null })
  server.graphql('GetUserRole', { getUserRole: { role: 'CLIENT_USER' } })
  server.graphql('GetAuthenticatedClient', { getClient: { financialStatus: debt } })
  answer({ status: 'PENDING' })
  jest.useFakeTimers()
})
afterEach(async () => {
  await act(() => snackbar.dismiss())
  jest.useRealTimers()
})

const repeated = { status: 'ERROR', statusReason: 'DUPLICATE_PAYMENT' }
test.each([
  ['nothing known of it', 'Nequi', null, undefined],
  ['refused', 'Nequi', { status: 'ERROR' }, /^Tu pago de las? .* no se hizo$/],
  ['taken twice', 'Nequi', repeated, 'Recibimos un pago repetido'],
  ['a PIN that is over', 'Corresponsal', { status: 'ERROR', statusReason: 'EXPIRED' }, undefined],
  ['a PIN that was taken twice', 'Corresponsal', repeated, 'Recibimos un pago repetido'],
] as const)('whoever comes back learns what became of a payment: %s', async (_, method, changes, expected) => {
  const { place, navigation } = await open()
  const ignore = () => {}
  const openPlace = ({ screen, params }: { screen: string; params?: object }) => navigation.navigate(screen, params)
  snackbarManager.surround({ keep: ignore, forget: ignore, open: openPlace })
  await act(() => transactions[`create${method}Transaction`]({ amount: 50_000 }))
  await pass(1)
  answer(changes)
  await look()
  await pass(1)
  if (expected) expect(screen.getByText(expected)).toBeOnTheScreen()
  else expect(screen.queryByTestId('snackbar-description')).toBeNull()
  expect(await leftOpen()).toEqual(changes ? [] : ['repayment'])

  if (changes !== repeated) return
  await fireEvent.press(screen.getByText('Ver'))
  expect(place()).toMatchObject({ name: Routes.REPAY_FEEDBACK, params: { reference: 'r1' } })
})

test('a payment that has arrived is remembered until the books show it', async () => {
  await open()
  await act(() => transactions.createNequiTransaction({ amount: 50_000 }))
  await pass(1)
  expect(screen.getByText(/está por confirmar: \$\s50\.000$/)).toBeOnTheScreen()
  answer({ status: 'APPROVED' })
  await look()
  await pass(1)
  expect(screen.getByText(/^Tu pago de las? .* ya entró$/)).toBeOnTheScreen()
  expect(screen.getByText(/ya entró: \$\s50\.000$/)).toBeOnTheScreen()
  server.graphql('getPaymentInfo', { getPayment: { id: 't1', distributions: [] } })
  await pass(12)
  expect(screen.queryByText(/ya entró: /)).toBeNull()
  expect(await leftOpen()).toEqual([])
})

test('whose payment has arrived hears of it at once, however slow the storage is', async () => {
  await open()
  await act(() => transactions.createNequiTransaction({ amount: 50_000 }))
  answer({ status: 'APPROVED' })
  const write = jest.spyOn(AppStorage, 'setItem').mockReturnValue(new Promise(() => {}))
  const [payment] = await getOpenIntentions()
  await act(() => void tellOutcome(payment as OpenPayment))
  await pass(1)
  expect(screen.getByText(/^Tu pago de las? .* ya entró$/)).toBeOnTheScreen()
  write.mockRestore()
})

test('a PIN that a shop takes on the next day is no payment of the day on which it was made', async () => {
  await open()
  await act(() => transactions.createCorresponsalTransaction({ amount: 50_000 }))
  jest.setSystemTime(Date.now() + 24 * 60 * 60_000)
  answer({ status: 'APPROVED' })
  await look()
  await pass(1)
  expect(screen.getByText(/^Tu pago iniciado el .* ya entró$/)).toBeOnTheScreen()
})

test.each([
  ['nothing any more', { ...debt, paymentStatus: PaymentStatus.COMPLETED }],
  ['less than their PIN by now', { ...debt, fullPayment: 40_000 }],
])('whoever owes %s reads that it isn’t needed', async (_, owed) => {
  await open(owed)
  await act(() => transactions.createCorresponsalTransaction({ amount: 50_000 }))
  await pass(1)
  expect(screen.getByText(/^No uses tu PIN de \$\s50\.000$/)).toBeOnTheScreen()
})
