/*
 * Checks the ways out of the question: the back button, a press beside it and the staying button
 * all call onStay, and only the leaving button calls onLeave.
 */
import { renderScreen } from '@kuvo/render-screen'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { BackHandler } from 'react-native'
import { ExitQuestion } from './ExitQuestion'

/**
 * The library's element type, taken from what a query returns.
 */
type TestInstance = ReturnType<typeof screen.getByText>

test('whoever presses beside the question, or goes back, stays; only the answer leaves', async () => {
  // The spy has to be in place before the render, since the listener is registered while the
  // screen mounts.
  const listen = jest.spyOn(BackHandler, 'addEventListener')
  const [onLeave, onStay] = [jest.fn(), jest.fn()]
  const question = { title: '¿Salir?', description: 'Nada se guarda', leaveLabel: 'Salir', stayLabel: 'Seguir' }
  await renderScreen(() => <ExitQuestion {...question} onLeave={onLeave} onStay={onStay} />)

  await fireEvent.press(screen.getByText('Nada se guarda'))
  expect(onStay).not.toHaveBeenCalled()
  // The first listener is the screen's; the navigator's own comes after it.
  const goBack = listen.mock.calls[0]?.[1] as (() => boolean) | undefined
  // True tells the system that the press was handled, so no further listener acts on it.
  await act(async () => expect(goBack?.()).toBe(true))
  const [beside] = screen.getByLabelText('¿Salir?').parent?.children ?? []
  await fireEvent(beside as TestInstance, 'responderRelease')
  await fireEvent.press(screen.getByRole('button', { name: 'Seguir' }))
  // Three stays: the back button, the press beside the card, and the button.
  expect([onStay.mock.calls.length, onLeave.mock.calls.length]).toEqual([3, 0])
  await fireEvent.press(screen.getByRole('button', { name: 'Salir' }))
  expect(onLeave).toHaveBeenCalledTimes(1)
})
