import { useIsFocused } from '@react-navigation/native'
import { use, useEffect, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { ToastsContext } from './ToastsContext'

const GAP = 12

/** Of each place for toasts: the next screen there takes it before this one gives it back. */
const holders = new WeakMap<object, object>()

interface Place {
  /** For what comes and goes, as a sheet does, while its screen stays. */
  isShown?: boolean
  /** How high it stands above the window's edge. */
  beneath?: number
}

/** Keeps the toasts clear of what stays at a screen's lower end. The result is its `onLayout`. */
export function useToastsAbove({ isShown = true, beneath = 0 }: Place = {}) {
  const { setBottomOffset, resetBottomOffset } = use(ToastsContext)
  const [height, setHeight] = useState(0)
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused || !isShown || height === 0) return
    const own = {}
    holders.set(setBottomOffset, own)
    setBottomOffset(beneath + height + GAP)
    return () => {
      if (holders.get(setBottomOffset) === own) resetBottomOffset()
    }
  }, [isFocused, isShown, beneath, height, setBottomOffset, resetBottomOffset])
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)
}
