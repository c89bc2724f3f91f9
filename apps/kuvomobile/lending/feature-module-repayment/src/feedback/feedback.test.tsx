import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { openLending } from '@kuvo/open-lending'
import { Place } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { FeatureModuleLendingRoutes as Routes } from '@kuvo/util-navigation'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { RepaymentFeedbackScreen } from './RepaymentFeedbackScreen'

AppStorage.setProvider('ASYNC_STORAGE')
const server = fakeServer()
const Result = () => <RepaymentFeedbackScreen reference="r1" onExit={() => {}} />
const payment = { id: 't1', amount: 50_000, paymentMethod: 'PSE', asyncPaymentURL: null, statusReason: null }

beforeEach(async () => {
  await AppStorage.clear()
  server.graphql('getPaymentInfo', { getPayment: null })
  // The debt can't be loaded anew.
  server.graphql('GetAuthenticatedClient', server.drop)
  server.graphql('GetUserRole', server.drop)
  jest.useFakeTimers()
})
afterEach(() => jest.useRealTimers())

/** What the screen says in the end, and whether the app believes that money may have moved. */
async function see(answer: object | null | (() => never)) {
  server.graphql(
    'getTransactionStatus',
    typeof answer === 'function' ? answer : { getTransactionStatus: answer && { ...payment, ...answer } },
  )
  const { store } = await openLending(Result, { financialStatus: { minPayment: 50_000 } })
  await act(() => jest.advanceTimersByTimeAsync(25_000))
  const mark = await AppStorage.getItem(StorageKeys.LAST_PAYMENT_DATE)
  return { isDebtOutdated: store.getState().lending.isDebtOutdated, isNoted: mark !== null }
}

const moved = { isDebtOutdated: true, isNoted: true }
const nothing = { isDebtOutdated: false, isNoted: false }

test.each([
  ['an approved payment', { status: 'APPROVED' }, 'Listo, tu pago entró', moved],
  ['a pending one', { status: 'PENDING' }, 'Esperamos la confirmación', moved],
  ['a status that nobody knows', { status: 'IN_REVIEW' }, 'Esperamos la confirmación', moved],
  ['no connection', server.drop, 'No pudimos ver tu pago', moved],
  ['a refused payment', { status: 'ERROR' }, 'Este pago no se hizo', nothing],
  ['a repeated one', { status: 'ERROR', statusReason: 'DUPLICATE_PAYMENT' }, 'Este pago ya lo habías hecho', nothing],
  ['an unknown reference', null, 'No encontramos este pago', nothing],
])('%s', async (_, answer, title, expected) => {
  expect(await see(answer)).toEqual(expected)
  expect(screen.getByText(title)).toBeOnTheScreen()
  // Whoever is told to write has a button for it.
  expect(screen.queryAllByText('Escribirnos por WhatsApp')).toHaveLength(screen.queryAllByText(/escríbenos/).length)
})

test('whoever came to pay and finds an earlier payment can make another', async () => {
  server.graphql('getTransactionStatus', { getTransactionStatus: { ...payment, status: 'APPROVED' } })
  const { place } = await openLending(Result, {}, { arrivedFrom: Date.now() - 60_000 }, { [Routes.REPAY]: Place })
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect(screen.getByText(/ya había entrado$/)).toBeOnTheScreen()
  await fireEvent.press(screen.getByRole('button', { name: 'Hacer otro pago' }))
  expect(place()?.name).toBe(Routes.REPAY)
})
