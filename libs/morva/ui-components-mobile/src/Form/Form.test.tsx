import { LightTheme } from '@kuvo/ui-theme'
import { render, screen } from '@testing-library/react-native'
import { TextInput } from 'react-native'
import { Form } from './Form'

function Field({ error = '' }: { error?: string }) {
  return (
    <Form.FormItem>
      <Form.FormControl testID="control" colorScheme={error ? 'danger' : 'neutral'}>
        <TextInput />
      </Form.FormControl>
      <Form.FormMessage>{error}</Form.FormMessage>
    </Form.FormItem>
  )
}

test('a field is marked and says why for as long as it is wrong', async () => {
  const { danger, neutral } = LightTheme.color.stroke
  const { rerender } = await render(<Field error="Le falta un número" />)
  expect(screen.getByRole('alert')).toHaveTextContent('Le falta un número')
  expect(screen.getByTestId('control')).toHaveStyle({ borderColor: danger.default })

  await rerender(<Field />)
  expect(screen.queryByRole('alert')).toBeNull()
  expect(screen.getByTestId('control')).toHaveStyle({ borderColor: neutral.default })
})
