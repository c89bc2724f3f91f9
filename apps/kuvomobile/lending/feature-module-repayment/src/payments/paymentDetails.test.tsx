import { renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { fireEvent, screen } from '@testing-library/react-native'
import { PaymentDetailsScreen } from './PaymentDetailsScreen'

const server = fakeServer()
const payment = {
  id: 'p1',
  paymentMethod: 'PSE',
  amount: 50_000,
  paymentDate: '2026-12-01T15:00:00Z',
  distributions: [],
}

test('a payment that the books don’t know yet is no connection problem', async () => {
  server.graphql('getPaymentInfo', { getPayment: null })
  await renderScreen(PaymentDetailsScreen, { params: { paymentId: 'p1' } })
  expect(await screen.findByText('Todavía no vemos este pago')).toBeOnTheScreen()
  server.graphql('getPaymentInfo', { getPayment: payment })
  await fireEvent.press(screen.getByRole('button', { name: 'Actualizar' }))
  expect(await screen.findByText('PSE')).toBeOnTheScreen()
})
