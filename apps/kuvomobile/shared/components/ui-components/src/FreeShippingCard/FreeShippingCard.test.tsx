/*
 * Renders the card for each stage of a cart and checks its sentence, its progress bar and that it
 * is no button without `onPress`.
 */
import { render, screen } from '@testing-library/react-native'
import { FreeShippingCard } from './FreeShippingCard'

// A minimum of 0 is decided before the cart is looked at. In the fourth row 25,000 of 100,000
// makes a share of 25; rows without a share expect no bar.
test.each([
  { minimum: 0, cart: 0, says: 'En todos tus pedidos, sin monto mínimo.' },
  { minimum: 0, cart: 50_000, says: 'En todos tus pedidos, sin monto mínimo.' },
  { minimum: 100_000, cart: 0, says: 'Si compras desde $ 100.000 en Casa Guadua.' },
  { minimum: 100_000, cart: 25_000, says: 'Te faltan $ 75.000 en Casa Guadua.', share: 25 },
  { minimum: 100_000, cart: 100_000, says: 'Tu pedido de Casa Guadua ya llegó al mínimo.' },
])('with $cart of $minimum: $says', async ({ minimum, cart, says, share }) => {
  await render(
    <FreeShippingCard
      baselineMinimumAmount={minimum}
      cartAmount={cart}
      formattedAmount="$ 100.000"
      formattedRemainingAmount="$ 75.000"
      seller="Casa Guadua"
    />,
  )
  expect(screen.getByText(says)).toBeOnTheScreen()
  const bar = screen.queryByRole('progressbar')
  if (share) expect(bar).toHaveAccessibilityValue({ now: share })
  else expect(bar).toBeNull()
  expect(screen.queryByRole('button')).toBeNull()
})
