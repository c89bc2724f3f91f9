import { type ComponentRef, useLayoutEffect, useRef } from 'react'
import { StyleSheet, Text } from 'react-native'
import type { FittingTextProps } from './FittingText'

/** A browser shrinks no text by itself. */
export function FittingText({ adjustsFontSizeToFit: _, minimumFontScale = 0.55, ...rest }: FittingTextProps) {
  const text = useRef<ComponentRef<typeof Text>>(null)
  const { fontSize = 14 } = StyleSheet.flatten(rest.style) ?? {}

  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement | null
    const place = element?.parentElement
    if (!element || !place) return
    const fit = () => shrink(element, fontSize, minimumFontScale)
    const observer = new ResizeObserver(fit)
    observer.observe(place)
    fit()
    return () => observer.disconnect()
  })
  return <Text {...rest} ref={text} />
}

function shrink(element: HTMLElement, fontSize: number, least: number) {
  element.style.minWidth = ''
  element.style.fontSize = `${fontSize}px`
  const { clientWidth: room, scrollWidth: needed } = element
  if (needed <= room || room === 0) return
  // It keeps the room that it had: else its neighbours would take it, and the text would be too long again.
  element.style.minWidth = `${room}px`
  element.style.fontSize = `${fontSize * Math.max(least, (room - 1) / needed)}px`
}
