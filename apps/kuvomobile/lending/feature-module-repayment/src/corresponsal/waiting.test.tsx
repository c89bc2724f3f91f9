import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { openLending } from '@kuvo/open-lending'
import { Place } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { FeatureModuleLendingRoutes } from '@kuvo/util-navigation'
import { act } from '@testing-library/react-native'
import { use } from 'react'
import { RepaymentContext } from '../flow/RepaymentContext'
import { RepaymentWaitingCorresponsalPINScreen } from './RepaymentWaitingCorresponsalPINScreen'

AppStorage.setProvider('ASYNC_STORAGE')
const server = fakeServer()
const { REPAY_CORRESPONSAL_PIN, REPAY_CORRESPONSAL_PIN_ERROR, REPAY_FEEDBACK, REPAY_UNEXPECTED_ERROR } =
  FeatureModuleLendingRoutes

beforeEach(async () => {
  await AppStorage.clear()
  jest.useFakeTimers()
})
afterEach(() => jest.useRealTimers())

const pin = { transactionId: 't1', status: 'PENDING', amount: 50_000, businessAgreementCode: '110345' }
const ready = { ...pin, paymentIntentionIdentifier: '1234567890', expirationDate: '2099-01-01T00:00:00.000Z' }

test.each([
  ['that the shops know', { getCorresponsalPinStatus: ready }, REPAY_CORRESPONSAL_PIN, true],
  ['that has expired', { getCorresponsalPinStatus: { ...pin, status: 'ERROR' } }, REPAY_CORRESPONSAL_PIN_ERROR, false],
  ['that was paid twice', { getCorresponsalPinStatus: { ...pin, status: 'ERROR' } }, REPAY_FEEDBACK, false],
  ['without codes', { getCorresponsalPinStatus: pin }, REPAY_UNEXPECTED_ERROR, false],
  ['without any answer', () => new Promise<never>(() => {}), REPAY_UNEXPECTED_ERROR, false],
])('the wait for a PIN %s ends by itself', async (name, answer, expected, isKept) => {
  const statusReason = name === 'that was paid twice' ? 'DUPLICATE_PAYMENT' : 'EXPIRED'
  server.graphql('getTransactionStatus', { getTransactionStatus: { status: 'ERROR', statusReason } })
  server.graphql('getCorresponsalPinStatus', answer)
  const others = {
    [REPAY_CORRESPONSAL_PIN]: Place,
    [REPAY_CORRESPONSAL_PIN_ERROR]: Place,
    [REPAY_FEEDBACK]: Place,
    [REPAY_UNEXPECTED_ERROR]: Place,
  }
  const { place } = await openLending(RepaymentWaitingCorresponsalPINScreen, {}, { reference: 'r1' }, others)
  await act(() => jest.advanceTimersByTimeAsync(31_000))
  expect(place()?.name).toBe(expected)
  expect((await AppStorage.getItem(StorageKeys.CORRESPONSAL_BANCARIO_DATA)) !== null).toBe(isKept)
})

test('a PIN that pays one purchase is shown, but not kept for other payments', async () => {
  server.graphql('getCorresponsalPinStatus', { getCorresponsalPinStatus: ready })
  const Directed = () => (
    <RepaymentContext value={{ ...use(RepaymentContext), bnplTransaction: { id: 'loan-1' } }}>
      <RepaymentWaitingCorresponsalPINScreen />
    </RepaymentContext>
  )
  const { place } = await openLending(Directed, {}, { reference: 'r1' }, { [REPAY_CORRESPONSAL_PIN]: Place })
  await act(() => jest.advanceTimersByTimeAsync(5000))
  expect(place()?.name).toBe(REPAY_CORRESPONSAL_PIN)
  expect(await AppStorage.getItem(StorageKeys.CORRESPONSAL_BANCARIO_DATA)).toBeNull()
})
