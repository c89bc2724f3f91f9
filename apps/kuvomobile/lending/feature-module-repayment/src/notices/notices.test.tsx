import { openLending } from '@kuvo/open-lending'
import { Place } from '@kuvo/render-screen'
import { PaymentStatus } from '@kuvo/shared-state'
import { FeatureModuleLendingRoutes } from '@kuvo/util-navigation'
import { fireEvent, screen } from '@testing-library/react-native'
import { RepaymentDRUOInformativeScreen, RepaymentUpToDateInformativeScreen } from './notices'

const { REPAY_AMOUNT_SELECTION } = FeatureModuleLendingRoutes
const debit = (currentTransactionStatus?: string) => ({ isConnected: true, currentTransactionStatus })

test.each([
  ['is up to date', RepaymentUpToDateInformativeScreen, {}, 'Pagar algo de una vez'],
  ['is debited next month', RepaymentDRUOInformativeScreen, { automaticPayment: debit() }, 'Pagar algo de una vez'],
  [
    'is debited soon',
    RepaymentDRUOInformativeScreen,
    { automaticPayment: debit(), paymentStatus: PaymentStatus.PENDING },
    'Pagar yo mismo',
  ],
  ['is debited now', RepaymentDRUOInformativeScreen, { automaticPayment: debit('PROCESSING') }, 'Hacer otro pago'],
])('who %s can pay all the same', async (_, Notice, changes, name) => {
  const Screen = () => <Notice onExit={() => {}} />
  const financialStatus = { paymentStatus: PaymentStatus.UP_TO_DATE, ...changes }
  const { place } = await openLending(Screen, { financialStatus }, {}, { [REPAY_AMOUNT_SELECTION]: Place })
  await fireEvent.press(screen.getByRole('button', { name }))
  expect(place()?.name).toBe(REPAY_AMOUNT_SELECTION)
})
