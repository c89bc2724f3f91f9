import { openLending } from '@kuvo/open-lending'
import { Place } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { FeatureModuleLendingRoutes } from '@kuvo/util-navigation'
import { act } from '@testing-library/react-native'
import { RepaymentWaitingPSETransactionScreen } from './RepaymentWaitingPSETransactionScreen'

const server = fakeServer()
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('whoever is busy at the bank keeps a secure session open with a question now and then, for a quarter of an hour', async () => {
  const asyncPaymentURL = 'https://banco.test/pago'
  server.graphql('getTransactionStatus', { getTransactionStatus: { id: 't1', status: 'PENDING', asyncPaymentURL } })
  await openLending(
    RepaymentWaitingPSETransactionScreen,
    {},
    { reference: 'r1' },
    { [FeatureModuleLendingRoutes.REPAY_FEEDBACK]: Place },
  )
  /** Questions of the next minutes. */
  const questionsIn = async (minutes: number) => {
    const before = server.requests.length
    await act(() => jest.advanceTimersByTimeAsync(minutes * 60_000))
    return server.requests.length - before
  }
  await questionsIn(1)
  for (let minute = 1; minute < 14; minute++) expect(await questionsIn(1)).toBeGreaterThanOrEqual(2)
  await questionsIn(2)
  expect(await questionsIn(10)).toBe(0)
})
