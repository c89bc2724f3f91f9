import { useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

const stillness = 120

/** Browsers don't tell when a scroll has lost its momentum: it has when it stands still for a moment. */
export function useSettledPage(pageWidth: number, report: (page: number) => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const lastPage = useRef(0)
  return {
    onMomentumScrollEnd: undefined,
    noteScroll({ nativeEvent }: ScrollEvent) {
      const page = Math.round(nativeEvent.contentOffset.x / pageWidth)
      clearTimeout(timer.current)
      timer.current = setTimeout(() => {
        if (page === lastPage.current) return
        lastPage.current = page
        report(page)
      }, stillness)
    },
    /** A page that the code turned to isn't reported. */
    noteJump(page: number) {
      lastPage.current = page
    },
  }
}
