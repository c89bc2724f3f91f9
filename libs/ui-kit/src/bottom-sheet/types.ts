import type { BottomSheetProps as PlatformSheetProps } from '@gorhom/bottom-sheet'
import type { ReactElement, ReactNode } from 'react'

export interface SheetProps extends Partial<Omit<PlatformSheetProps, 'children' | 'onClose'>> {
  children?: ReactNode
  /** Closes by dragging, by a tap beside it and by the close button. */
  dismissible?: boolean
  /** Stops at 90 % of the screen instead of 50 %. */
  fullScreen?: boolean
  showBackdrop?: boolean
  hideHeader?: boolean
  headerComponent?: ReactElement | null
  onBack?: () => void
  onClose?: () => void
  /** Takes the place of closing: it must close the sheet itself. */
  onCloseRequest?: () => void
  testID?: string
}
