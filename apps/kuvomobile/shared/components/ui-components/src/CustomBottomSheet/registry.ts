import type { RefObject } from 'react'

/** What opens and closes a sheet; empty until the sheet is drawn. */
export type SheetHandle = RefObject<{ present: () => void; dismiss: () => void } | null>

/** Remembers which sheets the code has opened and not yet closed: what the person does to a sheet doesn't count. */
export function createSheetRegistry() {
  const openIds = new Set<string>()
  return {
    open(id: string, sheet: SheetHandle) {
      openIds.add(id)
      sheet.current?.present()
    },
    close(id: string, sheet: SheetHandle) {
      // First, so that the sheet's `onChange` can tell this from a dismissal by hand.
      openIds.delete(id)
      sheet.current?.dismiss()
    },
    isOpen: (id: string) => openIds.has(id),
  }
}
