import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

/** Reports the page on which a swipe comes to rest. */
export const useSettledPage = (pageWidth: number, report: (page: number) => void) => ({
  onMomentumScrollEnd: ({ nativeEvent }: ScrollEvent) => report(Math.round(nativeEvent.contentOffset.x / pageWidth)),
  noteScroll: (_event: ScrollEvent) => {},
  noteJump: (_page: number) => {},
})
