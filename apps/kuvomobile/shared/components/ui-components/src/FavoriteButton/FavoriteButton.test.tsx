import { render, screen } from '@testing-library/react-native'
import { FavoriteButton } from './FavoriteButton'

test('a favourite is said as well as shown', async () => {
  const { rerender } = await render(<FavoriteButton isChecked />)
  expect(screen.getByRole('button', { name: 'favorite-button' })).toBeSelected()
  await rerender(<FavoriteButton accessibilityLabel="Guardar audífonos" />)
  expect(screen.getByRole('button', { name: 'Guardar audífonos' })).not.toBeSelected()
})
