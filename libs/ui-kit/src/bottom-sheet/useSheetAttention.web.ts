import { type ComponentRef, type RefObject, useEffect, useEffectEvent } from 'react'
import type { View } from 'react-native'

/** Of several open sheets only the last one answers the key. */
const open: symbol[] = []

/** While the sheet is open, the keyboard's focus stands in it and Escape closes it; afterwards the focus returns. */
export function useSheetAttention(
  isOpen: boolean,
  content: RefObject<ComponentRef<typeof View> | null>,
  close?: () => void,
) {
  const leave = useEffectEvent(() => close?.())
  useEffect(() => {
    if (!isOpen) return
    const sheet = Symbol('sheet')
    open.push(sheet)
    const before = document.activeElement as HTMLElement | null
    const element = content.current as unknown as HTMLElement | null
    if (!element?.contains(before)) element?.focus({ preventScroll: true })

    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key === 'Escape' && open.at(-1) === sheet) leave()
    }
    document.addEventListener('keydown', onKeyDown)
    return () => {
      document.removeEventListener('keydown', onKeyDown)
      open.splice(open.indexOf(sheet), 1)
      before?.focus({ preventScroll: true })
    }
  }, [isOpen, content])
}
