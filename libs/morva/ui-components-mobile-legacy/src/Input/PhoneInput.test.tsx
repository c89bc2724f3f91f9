import { fireEvent, render, screen } from '@testing-library/react-native'
import { PhoneInput } from './PhoneInput'

test.each([
  ['co', '300-123', ['300123']],
  ['co', '3001234567', ['3001234567', true]],
  ['xx', '3001234567', ['3001234567']],
])('a number of “%s” typed as %s is reported by its digits', async (country, typed, reported) => {
  const onChangeNumber = jest.fn()
  await render(<PhoneInput country={country} onChangeNumber={onChangeNumber} placeholder="Celular" />)
  await fireEvent.changeText(screen.getByPlaceholderText('Celular'), typed)
  expect(onChangeNumber.mock.calls).toEqual([reported])
})
