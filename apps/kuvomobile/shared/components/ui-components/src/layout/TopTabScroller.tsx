import { type ReactElement, type Ref, useEffect, useRef } from 'react'

interface Scrollable {
  scrollTo?: (place: { y: number; animated: boolean }) => void
  scrollToOffset?: (place: { offset: number; animated: boolean }) => void
}

/** A tab's navigation object, whatever its navigator's routes are. */
interface TabNavigation {
  addListener(event: string, listener: () => void): () => void
  isFocused(): boolean
}

interface TopTabScrollerProps {
  /** That of the tab that holds the screen. */
  navigation?: TabNavigation
  /** The child is a virtualised list. */
  flatList?: boolean
  children: ReactElement<{ ref?: Ref<Scrollable> }>
}

/** Pressing the tab that is shown already brings its content back to the top. */
export function TopTabScroller({ navigation, flatList = false, children }: TopTabScrollerProps) {
  const scroller = useRef<Scrollable>(null)

  useEffect(() => {
    return navigation?.addListener('tabPress', () => {
      if (!navigation.isFocused()) return
      if (flatList) scroller.current?.scrollToOffset?.({ offset: 0, animated: true })
      else scroller.current?.scrollTo?.({ y: 0, animated: true })
    })
  }, [navigation, flatList])

  const { type: Content, props } = children
  return (
    <Content
      {...props}
      ref={(element: Scrollable | null) => {
        scroller.current = element
        return fill(props.ref, element)
      }}
    />
  )
}

function fill<Value>(ref: Ref<Value> | undefined, value: Value) {
  if (typeof ref === 'function') return ref(value)
  if (ref) ref.current = value
}
