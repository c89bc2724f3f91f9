import { checkoutStore, setCheckoutIntentId } from '@kuvo/feature-module-checkout'
import { renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { CheckoutIntentOffer } from './CheckoutIntentOffer'

const server = fakeServer()
server.graphql('getMerchantProfileList', { getMerchantProfileList: { profileList: [] } })

const payload = { metadata: { stepName: 'SELECT_PAYMENT_METHOD' }, payload: { requestedAmount: 80_000 } }
const messages = (processId: string) => ({ getServerMessages: [{ eventId: '1', processId, payload }] })
const others = { BEFORE: () => null, FEATURE_JOURNEY_CHECKOUT_MAIN: () => null }
const title = 'Tienes una compra esperando'

async function open(params?: object) {
  const app = await renderScreen(CheckoutIntentOffer, {
    params,
    others,
    reducers: { checkout: checkoutStore },
    state: { auth: { isLoggedIn: true } },
  })
  return { ...app, press: (name: string) => fireEvent.press(screen.getByRole('button', { name })) }
}

test('a purchase that waited for the login is offered once, and goes on in the journey', async () => {
  server.graphql('getServerMessages', messages('i1'))
  const { store, press, navigation, place } = await open()
  await act(async () => store.dispatch(setCheckoutIntentId({ checkoutIntentId: 'i1', isPersisted: true })))
  expect(await screen.findByText(title)).toBeOnTheScreen()
  await press('Seguir con la compra')
  await waitFor(() => expect(place()).toBe('FEATURE_JOURNEY_CHECKOUT_MAIN'))
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ processId: 'i1' })
  expect(store.getState().checkout).toEqual({ checkoutIntentId: undefined, isPersisted: false })

  await act(() => navigation.goBack())
  expect(screen.queryByText(title)).toBeNull()
})

test('a cancellation that fails leaves the purchase where it is', async () => {
  server.graphql('getServerMessages', messages('i1'))
  server.graphql('CancelCheckoutIntent', server.drop)
  const { store, press } = await open()
  await act(async () => store.dispatch(setCheckoutIntentId({ checkoutIntentId: 'i1' })))
  await screen.findByText(title)
  await press('Cancelar la compra')
  expect(await screen.findByText('No pudimos cancelarla. Intenta de nuevo.')).toBeOnTheScreen()

  server.graphql('CancelCheckoutIntent', { cancelCheckoutIntent: true })
  await press('Cancelar la compra')
  await waitFor(() => expect(screen.queryByText(title)).toBeNull())
  expect(store.getState().checkout).toMatchObject({ checkoutIntentId: undefined })
})
