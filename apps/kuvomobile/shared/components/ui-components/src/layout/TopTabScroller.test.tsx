import { render } from '@testing-library/react-native'
import { type ReactNode, type Ref, useImperativeHandle } from 'react'
import { TopTabScroller } from './TopTabScroller'

const scrollTo = jest.fn()

function Scroller({ ref }: { ref?: Ref<{ scrollTo: typeof scrollTo }>; children?: ReactNode }) {
  useImperativeHandle(ref, () => ({ scrollTo }))
  return null
}

test('the content returns to its top when the tab that is shown is pressed again', async () => {
  let press = () => {}
  let isFocused = false
  const leave = jest.fn()
  const navigation = {
    isFocused: () => isFocused,
    addListener(_event: string, listener: () => void) {
      press = listener
      return leave
    },
  }
  const { unmount } = await render(
    <TopTabScroller navigation={navigation}>
      <Scroller />
    </TopTabScroller>,
  )
  press()
  expect(scrollTo).not.toHaveBeenCalled()

  isFocused = true
  press()
  expect(scrollTo).toHaveBeenCalledWith({ y: 0, animated: true })

  await unmount()
  expect(leave).toHaveBeenCalled()
})
