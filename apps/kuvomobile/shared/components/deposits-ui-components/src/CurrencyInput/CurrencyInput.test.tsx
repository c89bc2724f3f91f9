/*
 * Drives the amount field inside a real form and compares what it shows with the number that the
 * form holds. It covers cleaning up typed text, entering cents, resetting and focusing by name.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { type UseFormReturn, useForm } from 'react-hook-form'
import { TextInput } from 'react-native'
import { CurrencyInput } from './CurrencyInput'

/**
 * Set on each render of the form below, so that a test can read values, reset or focus from
 * outside.
 */
let form: UseFormReturn<{ amount: number }>

function Form({ allowDecimals = false }) {
  form = useForm({ defaultValues: { amount: 0 } })
  return <CurrencyInput control={form.control} name="amount" allowDecimals={allowDecimals} error="Muy alto" />
}

// Zero leaves the field empty, other characters are dropped, and without decimals the cents are
// cut off instead of joining the whole digits.
test.each([
  ['180000', '180.000', 180_000],
  ['0', '', 0],
  ['$ 12 mil', '12', 12],
  ['50.000,75', '50.000', 50_000],
])('typing "%s" shows "%s", and the form holds a number', async (typed, shown, amount) => {
  await render(<Form />)
  const field = screen.getByLabelText('Valor en pesos')
  await fireEvent.changeText(field, typed)
  expect(field).toHaveProp('value', shown)
  expect(form.getValues('amount')).toBe(amount)
  expect(screen.getByText('Muy alto')).toBeOnTheScreen()
})

test('cents are typed one by one, and two at most', async () => {
  await render(<Form allowDecimals />)
  const field = screen.getByLabelText('Valor en pesos')
  const seen: unknown[] = []
  for (const typed of ['5', '5,', '5,0', '5,05', '5,057']) {
    await fireEvent.changeText(field, typed)
    seen.push(field.props.value, form.getValues('amount'))
  }
  // Pairs of shown text and held number. A comma or a zero after it stays visible while the number
  // is still 5, and a third decimal is ignored.
  expect(seen).toEqual(['5', 5, '5,', 5, '5,0', 5, '5,05', 5.05, '5,05', 5.05])
  // A reset from outside must also clear the typed text, not just the number.
  await act(() => form.reset())
  expect(field).toHaveProp('value', '')
})

test('the form leads to the field by its name', async () => {
  const focus = jest.spyOn(TextInput.prototype, 'focus')
  await render(<Form />)
  await act(() => form.setFocus('amount'))
  await waitFor(() => expect(focus).toHaveBeenCalledTimes(1))
})
