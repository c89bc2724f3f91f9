import type PlatformSheet from '@gorhom/bottom-sheet'
import { OrchestratorStepName } from '@kuvo/shared-feature-orchestrator-flow'
import { BottomSheet } from '@kuvo/ui-kit'
import type { ReactNode, RefObject } from 'react'

/** How much of the screen a step takes; most need nearly all of it. */
const SNAP_POINTS: Partial<Record<string, string[]>> = { [OrchestratorStepName.RETRIEVE_DEVICE_CONTEXT]: ['75%'] }
const USUAL = ['90%']

interface SheetProps {
  ref: RefObject<PlatformSheet | null>
  stepName?: string | null
  hideHeader?: boolean
  onBack?: () => void
  onClose: () => void
  children?: ReactNode
}

/** Holds the steps while they lie over the screen that has begun them. It closes by its buttons, never by dragging. */
export function OrchestratorBottomSheet({ ref, stepName, hideHeader, onBack, onClose, children }: SheetProps) {
  return (
    <BottomSheet
      ref={ref}
      snapPoints={(stepName && SNAP_POINTS[stepName]) || USUAL}
      dismissible
      showBackdrop
      enablePanDownToClose={false}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      hideHeader={hideHeader}
      onBack={onBack}
      onCloseRequest={onClose}
      testID="orchestrator-sheet"
    >
      {children}
    </BottomSheet>
  )
}
OrchestratorBottomSheet.displayName = 'OrchestratorBottomSheet'
