import { openIntentionsOf } from '@kuvo/data-access-graphql'
import { AppStorage } from '@kuvo/data-access-storage'
import { openLending } from '@kuvo/open-lending'
import { Place } from '@kuvo/render-screen'
import { DRUO_TRANSACTION_STATUS_VALUE, type FinancialStatus, PaymentStatus } from '@kuvo/shared-state'
import { fakeServer } from '@kuvo/util-fake-server'
import { FeatureModuleLendingRoutes as Routes } from '@kuvo/util-navigation'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { useEffect, useState } from 'react'
import { PaymentType } from '../constants'
import { RepaymentNequiConfirmationScreen } from '../waiting/RepaymentNequiConfirmationScreen'
import { RepaymentProvider, useRepayment } from './RepaymentContext'

AppStorage.setProvider('ASYNC_STORAGE')
const server = fakeServer()
const debt = {
  paymentStatus: PaymentStatus.OVERDUE,
  delinquencyBalance: 50_000,
  minPayment: 50_000,
  fullPayment: 90_000,
}
const paid = { ...debt, delinquencyBalance: 0, minPayment: 0, fullPayment: 40_000 }
const answer = (financialStatus: Partial<FinancialStatus>) =>
  server.graphql('GetAuthenticatedClient', { getClient: { financialStatus } })
const answerPurchase = (totalDebtToDateValue: number) =>
  server.graphql('getBnplTransaction', { getBnplTransaction: { id: 'loan-1', totalDebtToDateValue } })

let people = 0
beforeEach(async () => {
  await AppStorage.clear()
  people += 1
  openIntentionsOf(`ana-${people}`)
  answer(debt)
  server.graphql('createNequiTransaction', { createNequiTransaction: { reference: `r${people}` } })
  server.graphql('getTransactionStatus', { getTransactionStatus: { id: 't1', status: 'PENDING' } })
})

/** The last look before the wallet is asked for an amount that was chosen before. */
async function confirm(amountType: PaymentType, amount: number, purchaseId?: string) {
  function Steps() {
    const { setAmount, setAmountType, setOwedAtChoice, setBnplTransaction } = useRepayment()
    const [isReady, setIsReady] = useState(false)
    useEffect(() => {
      setAmount(amount)
      setAmountType(amountType)
      setOwedAtChoice(90_000)
      if (purchaseId) setBnplTransaction({ id: purchaseId })
      setIsReady(true)
    }, [setAmount, setAmountType, setOwedAtChoice, setBnplTransaction])
    return isReady && <RepaymentNequiConfirmationScreen phoneNumber="3001234567" fullName="Ana" />
  }
  const Flow = () => (
    <RepaymentProvider>
      <Steps />
    </RepaymentProvider>
  )
  const others = {
    [Routes.REPAY]: Place,
    [Routes.DIRECTED_PAYMENT_AMOUNT_INPUT]: Place,
    [Routes.REPAY_WAITING_NEQUI]: Place,
    [Routes.REPAY_UNEXPECTED_ERROR]: Place,
  }
  const opened = await openLending(Flow, { financialStatus: debt }, {}, others)
  await act(server.settled)
  return opened
}
const pay = () => fireEvent.press(screen.getByRole('button', { name: /^Pagar \$/ }))
const payments = () => server.requests.filter(({ operationName }) => operationName === 'createNequiTransaction')

const { TOTAL, OVERDUE, MINIMUM, OTHER } = PaymentType
test.each([
  ['all', TOTAL, 90_000],
  ['what was overdue', OVERDUE, 50_000],
  ['the instalment', MINIMUM, 50_000],
  ['an amount of their own', OTHER, 30_000],
])('whoever paid elsewhere meanwhile isn’t charged for %s again', async (_, type, amount) => {
  const { place } = await confirm(type, amount)
  answer(paid)
  await pay()
  await waitFor(() => expect(place()?.name).toBe(Routes.REPAY))
  expect(payments()).toEqual([])
})

test('a purchase that was paid off meanwhile isn’t paid again, and leads back to its own amount', async () => {
  answerPurchase(90_000)
  const { place } = await confirm(OTHER, 30_000, 'loan-1')
  answerPurchase(60_000)
  await pay()
  await waitFor(() => expect(place()?.name).toBe(Routes.DIRECTED_PAYMENT_AMOUNT_INPUT))
  expect(place()?.params).toEqual({ transactionId: 'loan-1' })
  expect(payments()).toEqual([])
})

test('whoever’s bank has begun to collect meanwhile reads that first', async () => {
  const { place } = await confirm(OVERDUE, 50_000)
  const automaticPayment = { isConnected: true, currentTransactionStatus: DRUO_TRANSACTION_STATUS_VALUE.PROCESSING }
  answer({ ...debt, automaticPayment })
  await pay()
  await waitFor(() => expect(place()?.name).toBe(Routes.REPAY))
  expect(payments()).toEqual([])
})

test('without knowing what is owed nobody is charged', async () => {
  const { place } = await confirm(OVERDUE, 50_000)
  server.graphql('GetAuthenticatedClient', server.drop)
  await pay()
  await waitFor(() => expect(place()?.name).toBe(Routes.REPAY_UNEXPECTED_ERROR))
  expect(place()?.params).toEqual({ isRefused: false })
  expect(payments()).toEqual([])
})

test('what is still owed is paid, and a second payment beside it only by whoever has heard of the first', async () => {
  const { navigation, place } = await confirm(OTHER, 30_000)
  await pay()
  await waitFor(() => expect(place()?.name).toBe(Routes.REPAY_WAITING_NEQUI))
  await act(() => navigation.goBack())
  await pay()
  const goOn = await screen.findByRole('button', { name: 'Sí, pagar ahora' })
  expect(place()?.name).not.toBe(Routes.REPAY_WAITING_NEQUI)
  await fireEvent.press(goOn)
  await waitFor(() => expect(place()?.name).toBe(Routes.REPAY_WAITING_NEQUI))
  // The same again is the same payment.
  expect(payments()).toHaveLength(1)
})

test('money that arrives while somebody reads the warning isn’t paid again', async () => {
  const { navigation, place } = await confirm(OTHER, 30_000)
  await pay()
  await waitFor(() => expect(place()?.name).toBe(Routes.REPAY_WAITING_NEQUI))
  await act(() => navigation.goBack())
  await pay()
  const goOn = await screen.findByRole('button', { name: 'Sí, pagar ahora' })
  answer(paid)
  server.graphql('createNequiTransaction', { createNequiTransaction: { reference: 'another' } })
  await fireEvent.press(goOn)
  await waitFor(() => expect(place()?.name).toBe(Routes.REPAY))
  expect(payments()).toHaveLength(1)
})
