/*
 * Tests which amounts the selection screen offers for a given debt, and what it does when there is
 * nothing to offer. The screen runs inside a real RepaymentProvider, with a small probe beside it
 * that copies the chosen amount out of the context. The tests set the store's financial status,
 * press what a person would press, and look at the screen, the route and that copy.
 */
import { Place, renderScreen } from '@kuvo/render-screen'
import { type FinancialStatus, initialStates, PaymentStatus, UserRole } from '@kuvo/shared-state'
import { FeatureModuleLendingRoutes as Routes } from '@kuvo/util-navigation'
import { fireEvent, screen } from '@testing-library/react-native'
import { openLending } from '../../testing/openLending'
import { RepaymentProvider, useRepayment } from '../flow/RepaymentContext'
import { RepayAmountSelectionScreen } from './RepayAmountSelectionScreen'

let amount: number
/**
 * Draws nothing; it has to sit within the provider, because useRepayment reads the amount from
 * there.
 */
function Chosen() {
  amount = useRepayment().amount
  return null
}
const Selection = () => (
  <RepaymentProvider>
    <RepayAmountSelectionScreen />
    <Chosen />
  </RepaymentProvider>
)
const owe = (financialStatus: Partial<FinancialStatus>) =>
  openLending(Selection, { financialStatus }, {}, { [Routes.REPAY_METHOD_SELECTION]: Place })

test('whoever owes less than the minimum pays exactly that', async () => {
  const { place } = await owe({ paymentStatus: PaymentStatus.OVERDUE, delinquencyBalance: 900, fullPayment: 900 })
  // The overdue part and the whole debt are both 900 here, and one radio is expected for them.
  expect(screen.getAllByRole('radio')).toHaveLength(1)
  await fireEvent.press(screen.getByRole('radio'))
  await fireEvent.press(screen.getByRole('button', { name: 'Continuar' }))
  expect([place()?.name, amount]).toEqual([Routes.REPAY_METHOD_SELECTION, 900])
})

test('a part below the minimum isn’t offered', async () => {
  // The same 900 is now only a part of 90_000, so its radio has to go while two others stay.
  await owe({ paymentStatus: PaymentStatus.OVERDUE, delinquencyBalance: 900, fullPayment: 90_000 })
  expect(screen.queryByText(/Lo vencido/)).toBeNull()
  expect(screen.getAllByRole('radio')).toHaveLength(2)
})

test.each([
  ['who has bought nothing yet reads that they owe nothing', 'loaded', 'No debes nada'],
  ['while the credit loads the repayment begins at its beginning', 'pending', Routes.REPAY],
] as const)('opened by a link: %s', async (_, loadStatus, expected) => {
  await renderScreen(Selection, {
    others: { [Routes.REPAY]: Place },
    state: { auth: { role: UserRole.PREAPPROVED_USER }, lending: { ...initialStates.lending, loadStatus } },
  })
  expect(await screen.findByText(expected)).toBeOnTheScreen()
})
