import { type BottomSheetModal, BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { useEffect, useRef } from 'react'
import { ExploreWithoutRegisterBottomSheet } from './ExploreWithoutRegisterBottomSheet'

interface ExploreWithoutRegisterProps {
  onExplore: () => void
  onDismiss: () => void
}

/** The sheet, open from the start. */
export function ExploreWithoutRegister({ onExplore, onDismiss }: ExploreWithoutRegisterProps) {
  const sheet = useRef<BottomSheetModal>(null)
  useEffect(() => sheet.current?.present(), [])
  return (
    <BottomSheetModalProvider>
      <ExploreWithoutRegisterBottomSheet ref={sheet} onExplore={onExplore} onDismiss={onDismiss} />
    </BottomSheetModalProvider>
  )
}
