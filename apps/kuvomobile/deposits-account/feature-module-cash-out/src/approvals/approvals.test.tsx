import { getOpenIntentions, openIntentionsOf } from '@kuvo/data-access-graphql'
import { Place, renderScreen } from '@kuvo/render-screen'
import { initialStates } from '@kuvo/shared-state'
import { snackbar } from '@kuvo/ui-kit'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { CashOutNavigator } from '../CashOutNavigator'
import { PendingNotificationCard } from './PendingNotificationCard'
import { useApprovalOutcome } from './useApprovalOutcome'

const server = fakeServer()

const money = (raw: number) => ({
  currency: 'COP',
  raw,
  formatted: { default: `$ ${raw}`, full: `$ ${raw}`, integer: String(raw), decimals: '' },
})
const balance = { available: money(900_000), onHold: money(0), total: money(900_000) }
const account = { accountId: 'a-1', accountNumber: '42000000', type: 'SAVINGS', status: 'ACTIVE', balance }
const details = {
  amountDetails: { gmfTaxAmount: money(800), totalAmount: money(200_700), transactionFee: money(0) },
  description: { businessName: 'Andes Digital', description: 'Pago en línea' },
  isRecurrentPayment: false,
  isPseAvanza: true,
  references: [],
}
const standing = (status: string) => ({
  getTransactionPSEDetail: {
    summary: { status, title: 'Pago', date: { date: '', time: '' }, transactionId: 't-1', isBusinessRecurrent: false },
    section: [],
  },
})

afterEach(() => jest.restoreAllMocks())

let people = 0
beforeEach(() => {
  openIntentionsOf(`ana-${++people}`)
  server.graphql('getAccount', { getAccount: { account } })
  server.graphql('getPseConfirmationDetails', { getPseConfirmationDetails: details })
})

const open = (
  params: object = { screen: 'FEATURE_MODULE_CASH_OUT_CONFIRMATION', transactionId: 't-1', method: 'PSE' },
) =>
  renderScreen(CashOutNavigator, {
    route: 'FEATURE_MODULE_CASH_OUT',
    params,
    others: { FEATURE_MODULE_DEPOSITS_ACCOUNT: Place },
    Wrapper: GestureHandlerRootView,
    state: { deposits: { ...initialStates.deposits, accountId: 'a-1', account: account as never } },
  })
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }))
const answers = () =>
  server.requests
    .filter(({ operationName }) => operationName === 'authorizePseTransaction')
    .map(({ variables }) => variables?.input)

async function approve() {
  const button = await screen.findByRole('button', { name: 'Desliza y paga', disabled: false })
  await fireEvent(button, 'accessibilityAction', { nativeEvent: { actionName: 'activate' } })
}

test('a payment leaves by a swipe alone, and its seller is trusted only by who ticks it', async () => {
  server.graphql('authorizePseTransaction', { authorizePseTransaction: { success: true } })
  await open()
  expect(await screen.findByText('Incluye', { exact: false })).toBeOnTheScreen()
  await fireEvent.press(screen.getByRole('checkbox', { checked: false }))
  expect(answers()).toEqual([])
  await approve()
  expect(await screen.findByText('Tu plata está saliendo')).toBeOnTheScreen()
  expect(answers()).toEqual([{ action: 'AUTHORIZE', transactionId: 't-1', isRecurrentMerchant: true }])
})

const tooLate = { errors: [{ message: 'x', extensions: { code: 'PAYMENT_EXPIRED' } }] }

test.each([
  ['wasn’t taken', { authorizePseTransaction: { success: false } }, 'PENDING', /el pago sigue esperando/],
  ['is too late', tooLate, 'PENDING', /haya vencido/],
  ['is too late, as its seller has heard', tooLate, 'REJECTED', /haya vencido/],
  ['got lost, and was taken', server.drop, 'SUCCEED', 'Tu plata está saliendo'],
  ['got lost, and may have been taken', server.drop, 'A_NEW_ONE', /No sabemos si tu respuesta llegó/],
  ['got lost, and may still arrive', server.drop, 'PENDING', /No sabemos si tu respuesta llegó/],
])('a yes that %s is called neither paid nor failed before anybody knows', async (_, answer, status, said) => {
  server.graphql('authorizePseTransaction', answer)
  server.graphql('getTransactionPSEDetail', standing(status))
  server.graphql('getTransactionDetail', { errors: [{ message: 'None', extensions: { code: 'NOT_FOUND' } }] })
  await open()
  await approve()
  expect(await screen.findByText(said)).toBeOnTheScreen()
})

test('an answer that is refused after one that got lost isn’t called too late: the first one may be why', async () => {
  server.graphql('getTransactionPSEDetail', standing('PENDING'))
  server.graphql('authorizePseTransaction', server.drop)
  await open()
  await press('Rechazar')
  await press('Sí, rechazar')
  expect(await screen.findByText(/No sabemos si tu respuesta llegó/)).toBeOnTheScreen()
  server.graphql('authorizePseTransaction', { errors: [{ message: 'x', extensions: { code: 'ALREADY_ANSWERED' } }] })
  await press('Sí, rechazar')
  await waitFor(() => expect(answers()).toHaveLength(2))
  await act(server.settled)
  expect(await screen.findByText(/No sabemos si tu respuesta llegó/)).toBeOnTheScreen()
  expect(await getOpenIntentions()).toHaveLength(1)
})

test('a payment that ran out after an answer got lost is over once the server knows of no movement', async () => {
  server.graphql('getTransactionPSEDetail', standing('PENDING'))
  server.graphql('authorizePseTransaction', server.drop)
  await open()
  await press('Rechazar')
  await press('Sí, rechazar')
  expect(await screen.findByText(/No sabemos si tu respuesta llegó/)).toBeOnTheScreen()

  const { now } = Date
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 180_000)
  server.graphql('authorizePseTransaction', tooLate)
  server.graphql('getTransactionDetail', { getTransactionDetail: { summary: { status: 'PENDING', title: 'Andes' } } })
  await press('Sí, rechazar')
  await waitFor(() => expect(answers()).toHaveLength(2))
  await act(server.settled)
  expect(await screen.findByText(/No sabemos si tu respuesta llegó/)).toBeOnTheScreen()

  server.graphql('getTransactionDetail', { errors: [{ message: 'None', extensions: { code: 'NOT_FOUND' } }] })
  await press('Sí, rechazar')
  expect(await screen.findByText(/haya vencido/)).toBeOnTheScreen()
  expect(await getOpenIntentions()).toEqual([])
})

test.each([
  ['never hears whether their yes arrived', server.drop, /No sabemos si tu respuesta llegó/],
  ['leaves before it was paid', { authorizePseTransaction: { success: true } }, 'Tu plata está saliendo'],
])('whoever %s is told later, once', async (_, answer, said) => {
  server.graphql('authorizePseTransaction', answer)
  server.graphql('getTransactionPSEDetail', server.drop)
  const { unmount } = await open()
  await approve()
  expect(await screen.findByText(said)).toBeOnTheScreen()
  await unmount()

  const tell: { now?: ReturnType<typeof useApprovalOutcome> } = {}
  await renderScreen(function Watcher() {
    tell.now = useApprovalOutcome()
    return null
  })
  const look = async () => {
    for (const intention of await getOpenIntentions()) await act(() => tell.now?.(intention as never))
  }
  server.graphql('GetDepositsAccount', { getDepositsAccount: { accountDetail: account } })
  const movement = (status: string) => ({ getTransactionDetail: { summary: { status, title: 'Andes Digital' } } })
  const steps = [
    ['PENDING', { errors: [{ message: 'None', extensions: { code: 'NOT_FOUND' } }] }],
    // The payment is approved, and its money still on its way.
    ['SUCCEED', movement('PENDING')],
  ] as const
  for (const [status, detail] of steps) {
    server.graphql('getTransactionPSEDetail', standing(status))
    server.graphql('getTransactionDetail', detail)
    await look()
    expect(await getOpenIntentions()).toHaveLength(1)
  }
  server.graphql('getTransactionDetail', movement('SUCCEED'))
  await look()
  // The phone keeps it in plain text until it has been read: no word of the seller.
  expect(await screen.findByText(/^Tu pago en línea de las? [\d:]+\s[ap]\.\sm\. se hizo$/)).toBeOnTheScreen()
  expect(await getOpenIntentions()).toEqual([])
  await act(() => snackbar.clear())
})

test('a no that wasn’t taken leaves the payment waiting, and one that was ends it', async () => {
  server.graphql('authorizePseTransaction', { authorizePseTransaction: { success: false } })
  server.graphql('getTransactionPSEDetail', standing('PENDING'))
  await open()
  await press('Rechazar')
  await press('Sí, rechazar')
  expect(await screen.findByText(/el pago sigue esperando/)).toBeOnTheScreen()
  // If it runs out now, nobody is told that they turned it down.
  expect(await getOpenIntentions()).toEqual([])
  server.graphql('authorizePseTransaction', { authorizePseTransaction: { success: true } })
  await press('Sí, rechazar')
  expect(await screen.findByText('Estamos rechazando el pago')).toBeOnTheScreen()
  expect(answers().map(({ action }: { action: string }) => action)).toEqual(['CANCEL', 'CANCEL'])
})

test('who can’t read what they would pay asks again, or leaves without answering', async () => {
  server.graphql('getPseConfirmationDetails', server.drop)
  const { place } = await open()
  await press('Intentar otra vez')
  await press('Responder después')
  await waitFor(() => expect(place()).toBe('FEATURE_MODULE_DEPOSITS_ACCOUNT'))
  expect(answers()).toEqual([])
})

test.each([
  ['of whom nobody knows who wants it', { description: null }, 'Te lo piden por PSE'],
  ['without its amount', { amountDetails: null }, 'No pudimos traer este pago'],
])('a payment %s can’t be taken for another one', async (_, gaps, text) => {
  server.graphql('getPseConfirmationDetails', { getPseConfirmationDetails: { ...details, ...gaps } })
  await open()
  expect(await screen.findByText(text)).toBeOnTheScreen()
})

test('a code that is over can’t be copied any more', async () => {
  const otp = (seconds: number) => ({
    getPseConfirmationDetails: {
      otp: { code: '482913', expirationDate: new Date(Date.now() + seconds * 1000).toISOString() },
    },
  })
  server.graphql('getPseOtpDetails', otp(2))
  await open({ screen: 'FEATURE_MODULE_CASH_OUT_OTP', params: { transactionId: 't-1' } })
  expect(await screen.findByRole('button', { name: 'Copiar código' })).toBeOnTheScreen()
  expect(await screen.findByText('Tu código venció')).toBeOnTheScreen()
  expect(screen.queryByRole('button', { name: 'Copiar código' })).toBeNull()
})

test.each([
  ['PseConfirmationNotification', { amount: null, sellerName: null }, 'Mira de cuánto es', 'Ver'],
  ['PseOtpNotification', { otp: null, expirationDate: null }, 'Toca para ver tu código', /Código para pagar/],
  [
    'ThreeDsOtpNotification',
    { otp: null, expirationDate: null, seller: null },
    'Toca para ver tu código',
    /Código de compra/,
  ],
])('a %s that came incomplete still leads to its page', async (__typename, gaps, text, name) => {
  const notification = { __typename, id: 't-1', type: 'PSE_OTP', ...gaps } as never
  const { place } = await renderScreen(() => <PendingNotificationCard notification={notification} />, {
    others: { FEATURE_MODULE_CASH_OUT: Place },
  })
  expect(screen.getByText(text)).toBeOnTheScreen()
  await fireEvent.press(screen.getByRole('button', { name }))
  expect(place()).toBe('FEATURE_MODULE_CASH_OUT')
})
