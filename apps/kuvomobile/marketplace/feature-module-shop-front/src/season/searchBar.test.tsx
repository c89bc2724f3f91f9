import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { Place, renderScreen } from '@kuvo/render-screen'
import { marketplaceStore } from '@kuvo/shared-feature-marketplace'
import { initialStates } from '@kuvo/shared-state'
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { SearchBarShoppingCart } from './SearchBarShoppingCart'

const search = jest.fn()
const Bar = () => <SearchBarShoppingCart placeholder="¿Qué buscas?" onInputPress={search} />

const guest = { id: '', isGuest: true }
const client = { id: 'ana', isLoggedIn: true }

test.each([
  ['off', guest, 'FEATURE_JOURNEY_GUEST_CART'],
  ['on', guest, 'FEATURE_JOURNEY_GUEST_CART'],
  ['off', client, 'FEATURE_MODULE_CHECKOUT_CART_SUMMARY'],
  ['on', client, 'FEATURE_MODULE_CHECKOUT_CART_SUMMARY'],
])('with the cart’s icon %s, the bar shows what is in the cart of %j, and opens it', async (flag, auth, cart) => {
  ToggleAccessorFactory('STORAGE', { MARKETPLACE_CART_ICON_RELEASE: flag })
  const { marketplace } = initialStates
  const { place } = await renderScreen(Bar, {
    reducers: { marketplace: marketplaceStore },
    state: { auth, marketplace: { ...marketplace, cart: { ...marketplace.cart, itemQuantity: 12 } } },
    others: { FEATURE_JOURNEY_GUEST_CART: Place, FEATURE_MODULE_CHECKOUT_CART_SUMMARY: Place },
  })
  await fireEvent.press(screen.getByRole('button', { name: '¿Qué buscas?' }))
  expect(search).toHaveBeenCalled()
  expect(screen.getByText('9+')).toBeOnTheScreen()
  await fireEvent.press(screen.getByRole('button', { name: 'Ver el carrito' }))
  await waitFor(() => expect(place()).toBe(cart))
})
