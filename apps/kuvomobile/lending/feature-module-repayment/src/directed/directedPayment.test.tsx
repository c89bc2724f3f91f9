import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { Place, renderScreen } from '@kuvo/render-screen'
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import { fakeServer } from '@kuvo/util-fake-server'
import { FeatureModuleLendingRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Text } from 'react-native'
import { PaymentType } from '../constants'
import { RepaymentProvider, useRepayment } from '../flow/RepaymentContext'
import { RepaymentMethodScreen } from '../method/RepaymentMethodScreen'
import { DirectedPaymentAmountInputScreen } from './DirectedPaymentAmountInputScreen'

const server = fakeServer()
const purchase = {
  id: 'loan-3108',
  ally: { slug: 'casa-lluvia', name: 'Casa Lluvia', logo: null },
  status: 'CURRENT',
  totalDebtToDate: '$ 244.439,20',
  totalDebtToDateValue: 244_439.2,
  directedPaymentEligibility: 'AVAILABLE',
}
const setFlag = (value: 'on' | 'off') => ToggleAccessorFactory('STORAGE', { ENABLE_DIRECTED_PAYMENTS: value })
const answer = (changes: object = {}) =>
  server.graphql('getBnplTransaction', { getBnplTransaction: { ...purchase, ...changes } })
const params = { transactionId: purchase.id }
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }))

beforeEach(() => setFlag('on'))

test.each([
  ['can be paid alone', 'on', {}, '¿Cuánto quieres pagar?'],
  ['has to wait', 'on', { directedPaymentEligibility: 'DISABLED_OVERDUE' }, Routes.BNPL_TRANSACTION_DETAILS],
  ['is paid', 'on', { directedPaymentEligibility: 'NOT_ELIGIBLE' }, Routes.BNPL_TRANSACTION_DETAILS],
  ['nobody may pay alone yet', 'off', {}, Routes.BNPL_TRANSACTION_DETAILS],
  ['has an unknown debt', 'on', { totalDebtToDateValue: null }, 'No pudimos saber cuánto debes de esta compra'],
  ['leaves too little to pay', 'on', { totalDebtToDateValue: 900 }, 'Pagar mi cupo'],
] as const)('a link to pay a purchase that %s shows what is possible', async (_, flag, changes, expected) => {
  setFlag(flag)
  answer(changes)
  const others = { BEFORE: Place, [Routes.BNPL_TRANSACTION_DETAILS]: Place }
  await renderScreen(DirectedPaymentAmountInputScreen, { params, others })
  expect(await screen.findByText(expected)).toBeOnTheScreen()
})

test('a purchase that is paid amid another payment keeps its money, and the other one begins anew', async () => {
  answer()
  function RegularPayment() {
    const { setAmount, setAmountType } = useRepayment()
    const navigation = useKuvoNavigation()
    const choose = () => {
      setAmount(50_000)
      setAmountType(PaymentType.OTHER)
      navigation.navigate(Routes.REPAY_METHOD_SELECTION)
    }
    return <Text onPress={choose}>50.000</Text>
  }
  const { navigation, place } = await renderScreen(RegularPayment, {
    others: {
      BEFORE: Place,
      [Routes.REPAY]: Place,
      [Routes.REPAY_METHOD_SELECTION]: RepaymentMethodScreen,
      [Routes.DIRECTED_PAYMENT_AMOUNT_INPUT]: DirectedPaymentAmountInputScreen,
    },
    Wrapper: ({ children }: { children: ReactNode }) => (
      <RepaymentProvider>
        <ModalProvider>{children}</ModalProvider>
      </RepaymentProvider>
    ),
  })
  await fireEvent.press(screen.getByText('50.000'))
  await act(() => navigation.navigate(Routes.DIRECTED_PAYMENT_AMOUNT_INPUT, params))
  await press('Pagar todo')
  await press('Continuar')
  expect(place()).toBe(Routes.REPAY_METHOD_SELECTION)
  expect(screen.getByText('Casa Lluvia')).toBeOnTheScreen()
  expect(screen.getByLabelText(/244\.439,20$/)).toBeOnTheScreen()

  await act(() => navigation.goBack())
  await act(() => navigation.goBack())
  expect(place()).toBe(Routes.REPAY)
})

test('whoever pays all still does when the debt has grown meanwhile, and a part stays what it was', async () => {
  answer()
  const { queryClient } = await renderScreen(DirectedPaymentAmountInputScreen, { params })
  await press('Pagar todo')
  const field = screen.getByLabelText('Valor de tu pago')
  answer({ totalDebtToDateValue: 244_900 })
  await act(() => queryClient.invalidateQueries())
  await waitFor(() => expect(field).toHaveProp('value', '$ 244.900'))

  await fireEvent.changeText(field, '50000')
  answer({ totalDebtToDate: '$ 245.300', totalDebtToDateValue: 245_300 })
  await act(() => queryClient.invalidateQueries())
  await screen.findByText('$ 245.300')
  expect(field).toHaveProp('value', '$ 50.000')
})

test('nobody goes on with a debt that can’t be confirmed', async () => {
  answer()
  const { queryClient } = await renderScreen(DirectedPaymentAmountInputScreen, { params })
  await press('Pagar todo')
  expect(screen.getByRole('button', { name: 'Continuar' })).toBeEnabled()
  server.graphql('getBnplTransaction', server.drop)
  await act(() => queryClient.invalidateQueries())
  expect(await screen.findByText(/No pudimos confirmar cuánto debes hoy/)).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'Continuar' })).toBeDisabled()
  answer()
  await press('Actualizar')
  expect(await screen.findByRole('button', { name: 'Continuar', disabled: false })).toBeOnTheScreen()
})
