import { fireEvent, render, screen } from '@testing-library/react-native'
import { type ComponentRef, createRef } from 'react'
import type { TextInput } from 'react-native'
import { Input } from '..'

test('a form can focus it, and the icon at its end acts', async () => {
  const field = createRef<ComponentRef<typeof TextInput>>()
  const clear = jest.fn()
  await render(<Input ref={field} label="Correo" value="ana@" rightIcon="close" onRightIconPress={clear} />)
  expect(field.current?.focus).toBeDefined()
  await fireEvent.press(screen.getByRole('button'))
  expect(clear).toHaveBeenCalledTimes(1)
})

test('a disabled field takes no text', async () => {
  const onChangeText = jest.fn()
  await render(<Input label="Correo" disabled onChangeText={onChangeText} />)
  await fireEvent.changeText(screen.getByLabelText('Correo'), 'ana')
  expect(onChangeText).not.toHaveBeenCalled()
})
