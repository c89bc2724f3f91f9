import { useIsFocused } from '@react-navigation/native'
import { use, useEffect, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { ToastsContext } from './ToastsContext'

const GAP = 12

/** The next screen takes its place before this one gives it back. */
let holder: object | undefined

/** Keeps the toasts clear of what stays at a screen's lower end. The result is its `onLayout`. */
export function useToastsAbove() {
  const { setBottomOffset, resetBottomOffset } = use(ToastsContext)
  const [height, setHeight] = useState(0)
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused || height === 0) return
    const own = {}
    holder = own
    setBottomOffset(height + GAP)
    return () => {
      if (holder === own) resetBottomOffset()
    }
  }, [isFocused, height, setBottomOffset, resetBottomOffset])
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)
}
