import { fireEvent, render, screen } from '@testing-library/react-native'
import { Select } from '..'

const items = [
  { label: 'Banco de la Sabana', value: 'sabana' },
  { label: 'Caja del Eje', value: 'eje', disabled: true },
]

test('reports the chosen option and shows what its owner holds', async () => {
  const onValueChange = jest.fn()
  const field = { items, onValueChange, label: 'Banco', placeholder: 'Elige tu banco', testID: 'bank' }
  const { rerender } = await render(<Select {...field} value={null} />)
  expect(screen.getByTestId('bank-trigger')).toHaveTextContent('Elige tu banco')

  await fireEvent.press(screen.getByTestId('bank-trigger'))
  await fireEvent.press(screen.getByRole('radio', { name: 'Caja del Eje' }))
  expect(onValueChange).not.toHaveBeenCalled()
  await fireEvent.press(screen.getByRole('radio', { name: 'Banco de la Sabana' }))
  expect(onValueChange).toHaveBeenCalledWith('sabana')

  await rerender(<Select {...field} value="sabana" />)
  expect(screen.getByTestId('bank-trigger')).toHaveTextContent('Banco de la Sabana')
  await fireEvent.press(screen.getByTestId('bank-trigger'))
  expect(screen.getByRole('radio', { name: 'Banco de la Sabana' })).toBeChecked()
})
