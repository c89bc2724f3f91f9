import { openLending } from '@kuvo/open-lending'
import { PaymentStatus } from '@kuvo/shared-state'
import { screen } from '@testing-library/react-native'
import { BigRepay } from './BigRepay'

const { PENDING, OVERDUE } = PaymentStatus

test.each([
  ['is due and debited soon', PENDING, undefined, ['Por pagar', /no la cobramos otra vez/]],
  ['is due and debited now', PENDING, 'PROCESSING', ['Por pagar', /Tu banco la está pagando/]],
  ['is late since its debit failed', OVERDUE, undefined, ['El cobro automático no pasó', /Págalo tú esta vez/]],
  ['is late and debited now', OVERDUE, 'PROCESSING', ['Vencido', /Tu banco la está pagando/]],
] as const)('who has an instalment that %s isn’t led to pay it twice', async (_, paymentStatus, debit, expected) => {
  const automaticPayment = { isConnected: true, currentTransactionStatus: debit }
  await openLending(() => <BigRepay onPaymentPress={() => {}} />, {
    financialStatus: { paymentStatus, automaticPayment },
  })
  for (const text of expected) expect(screen.getByText(text)).toBeOnTheScreen()
})
