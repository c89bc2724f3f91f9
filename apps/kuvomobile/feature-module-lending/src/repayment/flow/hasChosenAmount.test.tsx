/*
 * Checks that an amount stops counting as chosen once less than that is owed.
 */
import { act, screen } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Text } from 'react-native'
import { lendingSlice } from '../../state/lendingSlice'
import { openLending } from '../../testing/openLending'
import { PaymentType } from '../constants'
import { RepaymentProvider, useRepayment } from './RepaymentContext'
import { useHasChosenAmount } from './useHasChosenAmount'

function Step() {
  const { setAmount, setAmountType } = useRepayment()
  // Plays the part of the earlier steps. State setters keep their identity, so the effect doesn't
  // run again when the debt changes.
  useEffect(() => {
    setAmount(90_000)
    setAmountType(PaymentType.TOTAL)
  }, [setAmount, setAmountType])
  return <Text>{useHasChosenAmount() ? 'pays' : 'chooses'}</Text>
}
const Flow = () => (
  <RepaymentProvider>
    <Step />
  </RepaymentProvider>
)
const owe = (fullPayment: number) => ({ financialStatus: { fullPayment } })

test('when the debt gets smaller on the way to paying all of it, the amount is chosen anew', async () => {
  // An amount equal to the debt still counts: 90,000 of 90,000 pays. With 40,000 owed, the same
  // choice is too much.
  const { store } = await openLending(Flow, owe(90_000))
  expect(screen.getByText('pays')).toBeOnTheScreen()
  await act(async () => void store.dispatch(lendingSlice.actions.updateClientDataBulk(owe(40_000))))
  expect(screen.getByText('chooses')).toBeOnTheScreen()
})
