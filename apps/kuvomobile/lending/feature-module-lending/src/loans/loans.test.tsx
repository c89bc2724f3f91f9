import { ampli } from '@kuvo/data-access-analytics'
import { openLending } from '@kuvo/open-lending'
import type { Loan } from '@kuvo/shared-state'
import { fireEvent, screen } from '@testing-library/react-native'
import { FirstPurchase } from './FirstPurchase'
import { ZuveriCredits } from './ZuveriCredits'

const loan = (changes: Partial<Loan>) =>
  ({
    id: 'loan',
    evaluationType: 'FINANCIA',
    state: 'CURRENT',
    approvedAmount: 8_000_000,
    term: 24,
    status: { applicableRate: 0.0215, unpaidPrincipal: 6_365_000, totalPrincipalPaid: 1_635_000 },
    ...changes,
  }) as Loan

test('the card shows the first larger credit that is still paid back', async () => {
  const status = { applicableRate: 0.0215, unpaidPrincipal: 100, totalPrincipalPaid: 0 } as Loan['status']
  await openLending(ZuveriCredits, {
    loans: [
      loan({ evaluationType: 'PAGO', status }),
      loan({ state: 'PAID', status }),
      loan({ state: 'OVERDUE' }),
      loan({ status }),
    ],
  })
  expect(screen.getByText('$\u00a06.365.000')).toBeOnTheScreen()
})

test('a loan explains itself with its own figures, once until it is closed', async () => {
  const seen = jest.spyOn(ampli, 'viewFirstPurchaseModal').mockImplementation()
  await openLending(FirstPurchase, {
    kuvoCupo: { state: { value: 'NOT_ASSIGNED' } },
    loans: [loan({ evaluationType: 'PAGO' })],
  })
  const info = screen.getByRole('button')
  await fireEvent.press(info)
  await fireEvent.press(info)
  expect(screen.getByText('2,15%')).toBeOnTheScreen()
  expect(seen).toHaveBeenCalledTimes(1)

  await fireEvent.press(screen.getByText('Entendido'))
  await fireEvent.press(info)
  expect(seen).toHaveBeenCalledTimes(2)
})
