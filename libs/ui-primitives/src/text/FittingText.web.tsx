import { type ComponentRef, useLayoutEffect, useRef } from 'react'
import { StyleSheet, Text } from 'react-native'
import type { FittingTextProps } from './FittingText'

const step = 0.03

/** A browser shrinks no text by itself. */
export function FittingText({ adjustsFontSizeToFit: _, minimumFontScale = 0.55, ...rest }: FittingTextProps) {
  const text = useRef<ComponentRef<typeof Text>>(null)
  const { fontSize = 14 } = StyleSheet.flatten(rest.style) ?? {}

  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement | null
    const place = element?.parentElement
    if (!element || !place) return
    function fit(element: HTMLElement) {
      for (let scale = 1; scale >= minimumFontScale; scale -= step) {
        element.style.fontSize = `${fontSize * scale}px`
        if (element.scrollWidth <= element.clientWidth && element.scrollHeight <= element.clientHeight + 1) return
      }
    }
    const observer = new ResizeObserver(() => fit(element))
    observer.observe(place)
    fit(element)
    return () => observer.disconnect()
  })
  return <Text {...rest} ref={text} />
}
