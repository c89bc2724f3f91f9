import { useRef } from 'react'
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { useSettledPage } from './useSettledPage'

interface PagesOptions {
  pageWidth: number
  count: number
  /** The page on which a swipe came to rest. */
  onSettle?: (page: number) => void
}

/** Turns a horizontal list into pages. `position` is the page in view, with fractions while it moves. */
export function usePages({ pageWidth, count, onSettle }: PagesOptions) {
  const list = useRef<FlatList>(null)
  const position = useSharedValue(0)
  const { onMomentumScrollEnd, noteScroll, noteJump } = useSettledPage(pageWidth, (page) => onSettle?.(page))
  const hasPages = count > 1

  return {
    position,
    turnTo(page: number, animated: boolean) {
      noteJump(page)
      if (!animated) position.set(page)
      list.current?.scrollToOffset({ offset: page * pageWidth, animated })
    },
    listProps: {
      ref: list,
      horizontal: true,
      // Browsers know pages, phones any interval.
      pagingEnabled: true,
      snapToInterval: pageWidth,
      snapToAlignment: 'center',
      decelerationRate: 'fast',
      bounces: hasPages,
      scrollEnabled: hasPages,
      showsHorizontalScrollIndicator: false,
      scrollEventThrottle: 16,
      getItemLayout: (_items: unknown, index: number) => ({ length: pageWidth, offset: index * pageWidth, index }),
      onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
        position.set(event.nativeEvent.contentOffset.x / pageWidth)
        noteScroll(event)
      },
      onMomentumScrollEnd,
    },
  } as const
}
