import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useCustomBottomSheet } from '@kuvo/ui-components'
import { whenIdle } from '@kuvo/utils'
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react'

/** Where the sheets lie, for all events of theirs. */
export const ON_HOME = { screenName: 'HOME' }

interface QrSheet {
  id: string
  /** Told as the sheet shows, as things stood when it was wanted. */
  onOpen: () => void
  /** Somebody has swept it away. */
  onClose: () => void
  /** Else it waits until nothing moves any more. */
  isAtOnce?: boolean
}

/** A sheet that shows for as long as its component is there. */
export function useQrSheet({ id, onOpen, onClose, isAtOnce = false }: QrSheet) {
  const { open, close, isOpen } = useCustomBottomSheet()
  const bottomSheetModalRef = useRef<BottomSheetModal>(null)
  const [tellOpening] = useState(() => onOpen)

  const show = useEffectEvent(() => {
    open(id, bottomSheetModalRef)
    tellOpening()
  })
  const hide = useEffectEvent(() => close(id, bottomSheetModalRef))
  useLayoutEffect(() => {
    const callOff = isAtOnce ? show() : whenIdle(() => show())
    return () => {
      callOff?.()
      hide()
    }
  }, [isAtOnce])

  return {
    bottomSheetModalRef,
    onBottomSheetStateChange(state?: number) {
      if (state && isOpen(id)) onClose()
    },
    /** For its buttons: what follows finds it closed. */
    closeFor(next: () => void) {
      close(id, bottomSheetModalRef)
      next()
    },
  }
}
