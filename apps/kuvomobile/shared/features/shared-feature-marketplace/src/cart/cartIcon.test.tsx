/*
 * Renders the button over a store with a given count and checks its label as accessibility value
 * and as visible text. The rows stand at the edges where the label changes: none, a single digit,
 * and '9+'.
 */
import { openShop } from '@kuvo/open-shop'
import { initialStates } from '@kuvo/shared-state'
import { render, screen } from '@testing-library/react-native'
import { CartIconButton } from './CartIconButton'

const { marketplace } = initialStates

test.each([
  [0, null],
  [9, '9'],
  [10, '9+'],
])('a cart of %i shows %s', async (itemQuantity, label) => {
  const cart = { ...marketplace.cart, itemQuantity }
  await render(<CartIconButton screenName="A" />, {
    wrapper: openShop({ marketplace: { ...marketplace, cart } }).wrapper,
  })
  expect(screen.getByRole('button', { name: 'Ver el carrito' })).toHaveAccessibilityValue({ text: label ?? undefined })
  // Looks for no digit whatsoever in the empty case, so that a badge with '0' would fail too.
  if (label) expect(screen.getByText(label)).toBeOnTheScreen()
  else expect(screen.queryByText(/\d/)).toBeNull()
})
