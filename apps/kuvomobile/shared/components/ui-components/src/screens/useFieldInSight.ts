import { type ComponentRef, useRef } from 'react'
import { type LayoutChangeEvent, type ScrollView, TextInput, type View } from 'react-native'

const GAP = 16

/** While the keyboard takes away room, the field that is written in stays in sight; the phone sees to the next ones. */
export function useFieldInSight() {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null)
  const content = useRef<ComponentRef<typeof View>>(null)
  const offset = useRef(0)

  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const field = TextInput.State.currentlyFocusedInput()
    if (!field || !content.current) return
    field.measureLayout(content.current, (_left, top, _width, height) => {
      const hidden = top + height + GAP - layout.height - offset.current
      if (hidden > 0) scroll.current?.scrollTo({ y: offset.current + hidden, animated: false })
    })
  }

  return {
    scrollView: {
      ref: scroll,
      onLayout,
      onScroll: ({ nativeEvent }: { nativeEvent: { contentOffset: { y: number } } }) => {
        offset.current = nativeEvent.contentOffset.y
      },
    },
    content: { ref: content },
  }
}
