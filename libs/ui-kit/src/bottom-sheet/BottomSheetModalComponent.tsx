import { BottomSheetModal, type BottomSheetModalProps } from '@gorhom/bottom-sheet'
import { type RefObject, useCallback } from 'react'
import type { SheetProps } from './types'
import { useSheet } from './useSheet'

type PlatformModalProps = Pick<BottomSheetModalProps, 'name' | 'stackBehavior' | 'enableDismissOnClose' | 'onDismiss'>

export interface BottomSheetModalComponentProps extends SheetProps, PlatformModalProps {
  /** Opens with `present` and closes with `dismiss`. */
  ref?: RefObject<BottomSheetModal | null>
}

/** A sheet that stays hidden until it is presented. `onClose` hears the built-in ways of closing but for dragging. */
export function BottomSheetModalComponent({ ref, onClose, ...props }: BottomSheetModalComponentProps) {
  const closeSheet = useCallback(() => {
    onClose?.()
    ref?.current?.dismiss()
  }, [onClose, ref])
  const sheetProps = useSheet(props, { closeSheet, isDraggedByDefault: true })
  return <BottomSheetModal ref={ref} {...sheetProps} />
}
