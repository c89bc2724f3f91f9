/*
 * Plays a guest's cart hand-over against a fake server: the first try is answered with an error,
 * the second with a cart that ends on the summary.
 */
import { marketplaceStore } from '@kuvo/feature-module-marketplace'
import { Place, renderScreen } from '@kuvo/render-screen'
import { MARKETPLACE_ACTIONS } from '@kuvo/shared-state'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { cartOf, itemOf } from '../../testing/samples'
import { AccountValidationScreen } from './AccountValidationScreen'

const server = fakeServer()

test('a guest’s cart is handed over once the shop knows them, or says that it couldn’t be', async () => {
  server.graphql('CreateCartFromGuestV2', { data: { createCartFromGuestV2: null }, errors: [{ message: 'No' }] })
  const { store, place } = await renderScreen(AccountValidationScreen, {
    state: { auth: { isLoggedIn: true, id: 'ana' } },
    reducers: { marketplace: marketplaceStore },
    others: { BEFORE: Place, FEATURE_MODULE_CHECKOUT_CART_SUMMARY: Place },
  })
  // The hook waits for the shop's token, or five seconds, so nothing has been asked yet.
  expect(server.requests).toEqual([])
  await act(async () => void store.dispatch(MARKETPLACE_ACTIONS.setAuthOMSToken('shop')))
  expect(await screen.findByText('Tu carrito se está demorando')).toBeOnTheScreen()

  const cart = cartOf({ luz: [itemOf('lamp', { quantity: 2 })] })
  // The new answer has to be in place before the press, or the second try would meet the error
  // again.
  server.graphql('CreateCartFromGuestV2', { createCartFromGuestV2: { cart } })
  await fireEvent.press(screen.getByText('Intentar de nuevo'))
  await waitFor(() => expect(place()).toBe('FEATURE_MODULE_CHECKOUT_CART_SUMMARY'))
  // One line of two lamps counts as 2, so the units are added up and not the lines.
  expect(store.getState().marketplace.cart.itemQuantity).toBe(2)
  expect(server.requests.every(({ headers }) => headers['x-oms-kuvo-token'] === 'shop')).toBe(true)
})
