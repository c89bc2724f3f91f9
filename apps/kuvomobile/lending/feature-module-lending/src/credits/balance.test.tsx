/*
 * Checks which page state follows from a credit line's state, its reason and the client segment,
 * and in which order the cards stand on BalanceScreen. The first test calls balanceStateOf
 * directly, while the second opens the screen for a client with one loan.
 */
import { openLending } from '@kuvo/open-lending'
import type { ClientData } from '@kuvo/shared-feature-lending'
import type { CupoState, CupoStateReason, Loan } from '@kuvo/shared-state'
import { screen } from '@testing-library/react-native'
import { BalanceScreen } from './BalanceScreen'
import { balanceStateOf } from './balanceState'

// With DELINQUENCY the segment decides: OVERDUE_LOANS stays Default and NO_ACTIVE_LOANS gives
// Canceled. In the last row the reason is looked at first, so overdue loans change nothing.
test.each<[CupoState | undefined, CupoStateReason | undefined, string, string]>([
  [undefined, undefined, 'NO_ACTIVE_LOANS', 'Default'],
  ['AVAILABLE', undefined, 'NO_ACTIVE_LOANS', 'Default'],
  ['CANCELED', 'DELINQUENCY', 'OVERDUE_LOANS', 'Default'],
  ['CANCELED', 'DELINQUENCY', 'NO_ACTIVE_LOANS', 'Canceled'],
  ['CANCELED', 'ALL_LOANS_CANCELLED', 'OVERDUE_LOANS', 'AllLoansCanceled'],
])('%s for %s, with %s: %s', (value, reason, clientSegment, expected) => {
  const financialStatus = { clientSegment } as Parameters<typeof balanceStateOf>[0]['financialStatus']
  expect(balanceStateOf({ kuvoCupo: { state: { value, reason } }, financialStatus })).toBe(expected)
})

const loan = { id: 'loan', evaluationType: 'FINANCIA', state: 'CURRENT', approvedAmount: 8_000_000, term: 24 } as Loan
const clientWith = (value: CupoState): ClientData => ({ kuvoCupo: { state: { value } }, loans: [loan] })
const Balance = () => <BalanceScreen redirectToPurchases={() => {}} />

test.each<[CupoState, string[]]>([
  ['FROZEN', ['Tu cupo', 'Tu crédito Zuveri', 'Tus compras']],
  ['NOT_ASSIGNED', ['Tu crédito Zuveri', 'Tu cupo', 'Tus compras']],
])('with a credit line that is %s the cards stand in this order: %j', async (value, titles) => {
  await openLending(Balance, clientWith(value))
  // Headings come in the order in which they are drawn, so this fails on a wrong order and also on
  // a missing or an extra card.
  expect(screen.getAllByRole('heading').map(({ props }) => props.children)).toEqual(titles)
})
