import { HintLayer } from '@kuvo/ui-primitives'
import type { ReactNode } from 'react'
import { CustomBottomSheetProvider } from '../CustomBottomSheet/CustomBottomSheetProvider'
import { ToastProvider } from '../Toast/ToastProvider'
// Here, since it is around every screen but the start, which comes without the pictures' library.
import './pictures'

/** What a screen lays over itself has its place here: hints, sheets above them, and toasts above all. */
export function Overlays({ children }: { children?: ReactNode }) {
  return (
    <ToastProvider>
      <CustomBottomSheetProvider>
        <HintLayer>{children}</HintLayer>
      </CustomBottomSheetProvider>
    </ToastProvider>
  )
}
