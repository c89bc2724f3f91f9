import { useIsFocused } from '@react-navigation/native'
import { use, useEffect, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { ToastsContext } from './ToastsContext'

const GAP = 12

/** Of each place for toasts: the next screen there takes it before this one gives it back. */
const holders = new WeakMap<object, object>()

/** Keeps the toasts clear of what stays at a screen's lower end. The result is its `onLayout`. */
export function useToastsAbove() {
  const { setBottomOffset, resetBottomOffset } = use(ToastsContext)
  const [height, setHeight] = useState(0)
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused || height === 0) return
    const own = {}
    holders.set(setBottomOffset, own)
    setBottomOffset(height + GAP)
    return () => {
      if (holders.get(setBottomOffset) === own) resetBottomOffset()
    }
  }, [isFocused, height, setBottomOffset, resetBottomOffset])
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)
}
