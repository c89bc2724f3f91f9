import { act, render, renderHook, screen } from '@testing-library/react-native'
import { useMessageRotation } from './useMessageRotation'
import { WinnersCounter } from './WinnersCounter'

const messages = [{ title: 'Uno' }, { title: 'Dos' }, { title: 'Tres' }]

test('messages take turns, also when there are fewer of them than before', async () => {
  jest.useFakeTimers()
  const { result, rerender } = await renderHook(useMessageRotation, { initialProps: { messages, intervalSeconds: 3 } })
  const wait = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000))
  const shown = () => result.current.currentMessage?.title
  await wait(6)
  expect(shown()).toBe('Tres')
  await rerender({ messages: messages.slice(0, 2), intervalSeconds: 3 })
  expect(shown()).toBeUndefined()
  await wait(3)
  expect(shown()).toBe('Dos')
  jest.useRealTimers()
})

test.each([
  [7, '0007'],
  [12_345, '12345'],
  [12.9, '0012'],
  [0, '0000'],
  [undefined, ''],
])('%p winners are counted as "%s"', async (numbers, digits) => {
  await render(<WinnersCounter numbers={numbers} />)
  expect(
    screen
      .queryAllByText(/^\d$/)
      .map(({ props }) => props.children)
      .join(''),
  ).toBe(digits)
})
