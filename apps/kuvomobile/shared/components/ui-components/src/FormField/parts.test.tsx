/*
 * Walks a small form, with a yes/no answer and a date in three parts, from an empty send to a
 * successful one. The valibot schema supplies the messages through the resolver, and a spy on
 * `focus` shows where typing leads. The steps build on each other, as each starts from the values
 * and the focus calls that the earlier ones left.
 */
import { valibotResolver } from '@hookform/resolvers/valibot'
import { Button } from '@kuvo/ui-kit'
import { isValidDate } from '@kuvo/util-dates'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useForm } from 'react-hook-form'
import { TextInput, type TextInputProps } from 'react-native'
import { boolean, check, nonEmpty, object, pipe, string } from 'valibot'
import { DateInput } from './DateInput'
import { FormField } from './FormField'
import { FormScroll } from './FormScroll'
import { RadioOptions } from './RadioOptions'

const part = pipe(string(), nonEmpty('Escribe tu fecha completa'))
const schema = object({
  isSaver: boolean('Elige una respuesta'),
  birthDate: pipe(object({ day: part, month: part, year: part }), check(isValidDate, 'Revisa tu fecha')),
})

function Person({ onSend }: { onSend: (values: object) => void }) {
  // `isSaver` has no default, so it is undefined until an option is pressed and `boolean` rejects
  // it; a pressed “No” gives false, which counts as an answer.
  const { control, handleSubmit } = useForm({
    defaultValues: { birthDate: { day: '', month: '', year: '' } },
    resolver: valibotResolver(schema),
  })
  const submit = handleSubmit((values) => onSend(values))
  return (
    <FormScroll>
      <FormField control={control} name="isSaver" label="¿Ahorras?">
        {(field) => (
          <RadioOptions
            {...field}
            options={[
              { label: 'Sí', value: true },
              { label: 'No', value: false },
            ]}
          />
        )}
      </FormField>
      <FormField control={control} name="birthDate" label="Nacimiento">
        {(field) => <DateInput {...field} />}
      </FormField>
      <Button.Primary onPress={() => submit()}>Guardar</Button.Primary>
    </FormScroll>
  )
}

test('an answer and a date are asked for until they are whole, and typed without a touch in between', async () => {
  const focus = jest.spyOn(TextInput.prototype, 'focus')
  // The spy sits on the prototype that inputs share, so the `this` of the latest call tells which
  // one got the focus.
  const place = () => (focus.mock.contexts.at(-1) as { props: TextInputProps }).props.accessibilityLabel
  const onSend = jest.fn()
  await render(<Person onSend={onSend} />)
  const type = (name: string, text: string) => fireEvent.changeText(screen.getByLabelText(`Nacimiento, ${name}`), text)
  const send = () => fireEvent.press(screen.getByText('Guardar'))

  await send()
  expect(await screen.findByText('Elige una respuesta')).toBeOnTheScreen()
  await fireEvent.press(screen.getByRole('radio', { name: 'No' }))
  expect(screen.getByRole('radio', { name: 'No' })).toBeChecked()
  expect(screen.queryByText('Elige una respuesta')).toBeNull()

  // A 3 may still become 30 or 31, so the focus stays. A month of 2 can't grow into another month,
  // so one digit is enough to move on.
  await type('día', '3')
  expect(focus).not.toHaveBeenCalled()
  await type('día', '31')
  expect(place()).toBe('Nacimiento, mes')
  await type('mes', '2')
  expect(place()).toBe('Nacimiento, año')
  await send()
  expect(await screen.findByText('Escribe tu fecha completa')).toBeOnTheScreen()

  // The 31st of February is no date, and after a first send the form checks again on each change,
  // without a press.
  await type('año', '1990')
  expect(await screen.findByText('Revisa tu fecha')).toBeOnTheScreen()
  await type('mes', '')
  await fireEvent(screen.getByLabelText('Nacimiento, mes'), 'keyPress', { nativeEvent: { key: 'Backspace' } })
  expect(place()).toBe('Nacimiento, día')
  await type('mes', '03')
  await send()
  expect(onSend).toHaveBeenCalledWith({ isSaver: false, birthDate: { day: '31', month: '03', year: '1990' } })
})
