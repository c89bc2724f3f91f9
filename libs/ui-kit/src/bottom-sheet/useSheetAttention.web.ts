import { type ComponentRef, type RefObject, useEffect, useEffectEvent } from 'react'
import type { View } from 'react-native'
import { keepFocusInside } from './keepFocusInside'

/** Of several open sheets only the last one answers the keys. */
const open: HTMLElement[] = []

/**
 * While the sheet is open, the keyboard's focus stays in it and Escape closes it; afterwards the focus returns.
 * React Native's own `Modal` does the same for dialogs and bubbles.
 */
export function useSheetAttention(
  isOpen: boolean,
  content: RefObject<ComponentRef<typeof View> | null>,
  close?: () => void,
) {
  const leave = useEffectEvent(() => close?.())
  useEffect(() => {
    const sheet = content.current as unknown as HTMLElement | null
    if (!isOpen || !sheet) return
    open.push(sheet)
    const before = document.activeElement as HTMLElement | null
    if (!sheet.contains(before)) sheet.focus({ preventScroll: true })

    const onKeyDown = (event: KeyboardEvent) => {
      const dialog = document.activeElement?.closest('[aria-modal]') ?? sheet
      // One that belongs to a screen stays open when another screen covers it.
      if (open.at(-1) !== sheet || dialog !== sheet || !sheet.checkVisibility()) return
      if (event.key === 'Escape') leave()
      if (event.key === 'Tab') keepFocusInside(sheet, event)
    }
    // On their way down: text fields keep their keys to themselves.
    document.addEventListener('keydown', onKeyDown, true)
    // A pressed button may go with its answer, and would take the focus with it, out of the sheet.
    const changes = new MutationObserver(() => {
      const isLost = document.activeElement === document.body
      if (isLost && open.at(-1) === sheet && sheet.checkVisibility()) sheet.focus({ preventScroll: true })
    })
    changes.observe(sheet, { childList: true, subtree: true })
    return () => {
      changes.disconnect()
      document.removeEventListener('keydown', onKeyDown, true)
      open.splice(open.indexOf(sheet), 1)
      before?.focus({ preventScroll: true })
    }
  }, [isOpen, content])
}
