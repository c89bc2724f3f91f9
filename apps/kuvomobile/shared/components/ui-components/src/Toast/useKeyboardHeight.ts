/*
 * Follows the keyboard's show and hide events and keeps its height as state. The platform's file
 * chooses the events and turns the reported height into the part above the bottom inset.
 */
import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'
import { platformKeyboard } from './platformKeyboard'
import { useBottomInset } from './useBottomInset'

const hidden = { keyboardHeight: 0, isKeyboardVisible: false }

/** How far the keyboard reaches into the screen's safe area. */
export function useKeyboardHeight() {
  const bottomInset = useBottomInset()
  const [keyboard, setKeyboard] = useState(hidden)

  // The listeners hold the inset of their render, so a new inset needs new ones; the cleanup
  // removes the old pair first.
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(platformKeyboard.show, ({ endCoordinates }) =>
        setKeyboard({
          keyboardHeight: platformKeyboard.heightInSafeArea(endCoordinates.height, bottomInset),
          isKeyboardVisible: true,
        }),
      ),
      Keyboard.addListener(platformKeyboard.hide, () => setKeyboard(hidden)),
    ]
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  }, [bottomInset])

  return keyboard
}
