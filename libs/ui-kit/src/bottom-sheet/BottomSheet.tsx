import PlatformSheet from '@gorhom/bottom-sheet'
import { type RefObject, useCallback, useRef } from 'react'
import type { SheetProps } from './types'
import { useSheet } from './useSheet'

export interface BottomSheetProps extends SheetProps {
  ref?: RefObject<PlatformSheet | null>
}

/** A sheet that is part of the screen and shows as soon as it mounts. `onClose` hears every way of closing. */
export function BottomSheet({ ref, onClose, ...props }: BottomSheetProps) {
  const ownRef = useRef<PlatformSheet>(null)
  const sheet = ref ?? ownRef
  const closeSheet = useCallback(() => sheet.current?.close(), [sheet])
  const sheetProps = useSheet(props, { closeSheet, isDraggedByDefault: false })
  return <PlatformSheet ref={sheet} onClose={onClose} {...sheetProps} />
}
