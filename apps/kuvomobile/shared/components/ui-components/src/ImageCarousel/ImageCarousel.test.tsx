/*
 * Checks which page the carousel reports after a swipe, once through the rendered component and
 * once through the browser's hook alone. In both, only a person's swipe may reach the owner, not a
 * move made by code.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { WINDOW_WIDTH } from '../layout/window'
import { ImageCarousel } from './ImageCarousel'
import { useSettledPage } from './useSettledPage.web'

const at = (x: number) => ({ nativeEvent: { contentOffset: { x, y: 0 } } })

test('tells which page a swipe ended on and which picture was tapped', async () => {
  const onIndexChange = jest.fn()
  const onImagePress = jest.fn()
  const imageList = ['a', 'b', 'c'].map((name) => ({ imageUrl: `https://example.com/${name}.png` }))
  // Index 7 is held to the last of three pictures, and opening there is not reported as a turn.
  await render(
    <ImageCarousel imageList={imageList} initialIndex={7} onIndexChange={onIndexChange} onImagePress={onImagePress} />,
  )
  expect(onIndexChange).not.toHaveBeenCalled()

  // An offset of 1.1 pages counts as page 1, the nearest.
  await fireEvent(screen.getByTestId('image-carousel'), 'momentumScrollEnd', at(WINDOW_WIDTH * 1.1))
  expect(onIndexChange).toHaveBeenCalledWith(1)

  await fireEvent.press(screen.getAllByRole('button')[1] as never)
  expect(onImagePress).toHaveBeenCalledWith(1)
})

test('in a browser a swipe has ended when the pictures stand still', async () => {
  jest.useFakeTimers()
  const report = jest.fn()
  const { result } = await renderHook(() => useSettledPage(100, report))
  const scrollTo = (x: number) => result.current.noteScroll(at(x) as NativeSyntheticEvent<NativeScrollEvent>)
  const wait = () => act(() => jest.advanceTimersByTime(500))

  // With pages 100 wide, the two scrolls come without a pause, so only the last one counts: 180 is
  // nearest to page 2.
  scrollTo(60)
  scrollTo(180)
  await wait()
  expect(report.mock.calls).toEqual([[2]])

  // The code turns back to the first page: the owner knows that already.
  result.current.noteJump(0)
  scrollTo(0)
  await wait()
  expect(report).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})
