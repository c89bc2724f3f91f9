import type { ReactNode } from 'react'
import { CustomBottomSheetProvider } from '../CustomBottomSheet/CustomBottomSheetProvider'
import { ToastProvider } from '../Toast/ToastProvider'

/** What a screen lays over itself has its place here: sheets, and toasts above them. */
export function Overlays({ children }: { children?: ReactNode }) {
  return (
    <ToastProvider>
      <CustomBottomSheetProvider>{children}</CustomBottomSheetProvider>
    </ToastProvider>
  )
}
