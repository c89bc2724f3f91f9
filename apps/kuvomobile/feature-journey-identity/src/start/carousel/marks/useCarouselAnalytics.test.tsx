import { ampli } from '@kuvo/data-access-analytics'
import { act, renderHook } from '@testing-library/react-native'
import { builtInConfig } from '../config/readCarouselConfig'
import { toSlideKey } from './toSlideKey'
import { useCarouselAnalytics } from './useCarouselAnalytics'

test('tells what somebody did on this visit, and starts afresh with the next', async () => {
  const sent = jest.spyOn(ampli, 'loginCarouselInteracted').mockReturnValue({ promise: Promise.resolve() } as never)
  const { result } = await renderHook(() => useCarouselAnalytics(builtInConfig.items))
  const order = result.current.shuffledItems
  expect([...order].sort((a, b) => a.id.localeCompare(b.id))).toEqual(builtInConfig.items)

  await act(() => result.current.onScreenFocus())
  expect(result.current.shuffledItems).toBe(order)
  result.current.handleManualNavigation()
  result.current.handleManualNavigation()
  result.current.handleSlideChange(2)
  result.current.handlePause()
  result.current.fireExitEvent()
  const keys = order.map(({ subheadline }) => toSlideKey(subheadline))
  expect(sent).toHaveBeenLastCalledWith({
    carousel_sequence_display: keys,
    manual_navigation_count: 2,
    autoplay_paused: true,
    exit_slide: keys[2],
    exit_slide_position: '3',
  })

  await act(() => result.current.onScreenFocus())
  expect(result.current.shuffledItems).not.toBe(order)
  result.current.fireExitEvent()
  expect(sent).toHaveBeenLastCalledWith(
    expect.objectContaining({ manual_navigation_count: 0, autoplay_paused: false, exit_slide_position: '1' }),
  )
})
