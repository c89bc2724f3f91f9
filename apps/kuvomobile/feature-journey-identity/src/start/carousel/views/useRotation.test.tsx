import { act, renderHook } from '@testing-library/react-native'
import { useRotation } from './useRotation'

test('a pause keeps what is left of a slide’s time, and another slide gets all of it', async () => {
  jest.useFakeTimers()
  const onElapsed = jest.fn()
  const rotation = { activeIndex: 0, intervalMs: 6000, isPaused: false, onElapsed }
  const { rerender } = await renderHook(useRotation, { initialProps: rotation })
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))

  await pass(4000)
  await rerender({ ...rotation, isPaused: true })
  await pass(60_000)
  expect(onElapsed).not.toHaveBeenCalled()
  await rerender(rotation)
  await pass(1999)
  expect(onElapsed).not.toHaveBeenCalled()
  await pass(1)
  expect(onElapsed).toHaveBeenCalledTimes(1)

  await rerender({ ...rotation, activeIndex: 1 })
  await pass(5999)
  expect(onElapsed).toHaveBeenCalledTimes(1)
  await pass(1)
  expect(onElapsed).toHaveBeenCalledTimes(2)
  jest.useRealTimers()
})
