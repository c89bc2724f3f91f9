import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { ConfirmSheet } from './ConfirmSheet'

test('the question stays while it works and when it fails, and goes once it is done', async () => {
  const sheet = createRef<BottomSheetModal>()
  const answers: PromiseWithResolvers<void>[] = []
  const onConfirm = () => {
    const answer = Promise.withResolvers<void>()
    answers.push(answer)
    return answer.promise
  }
  await render(
    <ConfirmSheet
      ref={sheet}
      title="¿Borrar la alerta?"
      confirmLabel="Borrar"
      cancelLabel="Ahora no"
      failedText="No pudimos borrarla"
      onConfirm={onConfirm}
    />,
  )
  await act(async () => sheet.current?.present())
  const dismiss = jest.spyOn(sheet.current as BottomSheetModal, 'dismiss')
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

  await press('Borrar')
  await press('Borrar')
  await press('Ahora no')
  expect(answers).toHaveLength(1)
  expect(dismiss).not.toHaveBeenCalled()

  await act(async () => answers[0]?.reject(new Error('No connection')))
  expect(await screen.findByText('No pudimos borrarla')).toBeOnTheScreen()
  expect(dismiss).not.toHaveBeenCalled()

  await press('Borrar')
  expect(screen.queryByText('No pudimos borrarla')).toBeNull()
  await act(async () => answers[1]?.resolve())
  expect(dismiss).toHaveBeenCalledTimes(1)
})
