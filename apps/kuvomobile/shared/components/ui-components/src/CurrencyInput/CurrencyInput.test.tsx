import { fireEvent, render, screen } from '@testing-library/react-native'
import { useForm } from 'react-hook-form'
import { CurrencyInput } from './CurrencyInput'

test('the form holds the number that the person types, the field shows it as money', async () => {
  let amount: unknown
  function Form() {
    const { control, watch } = useForm({ defaultValues: { amount: 0 } })
    amount = watch('amount')
    return (
      <CurrencyInput
        control={control}
        name="amount"
        label="Ingresos"
        placeholder="$ 0"
        error="Muy alto"
        hint="Al mes"
      />
    )
  }
  await render(<Form />)
  const field = screen.getByLabelText('Ingresos')
  expect(field).toHaveProp('value', '')
  expect(screen.getByText('Muy alto')).toBeOnTheScreen()
  expect(screen.getByText('Al mes')).toBeOnTheScreen()

  await fireEvent.changeText(field, '100000')
  expect(field).toHaveProp('value', '$ 100.000')
  await fireEvent.changeText(field, '$ 100.0000')
  expect(field).toHaveProp('value', '$ 1.000.000')
  expect(amount).toBe(1_000_000)

  await fireEvent.changeText(field, '$ ')
  expect(field).toHaveProp('value', '')
  expect(amount).toBe(0)
})
