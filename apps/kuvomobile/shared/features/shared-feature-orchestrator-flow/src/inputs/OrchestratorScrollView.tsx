import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import type { ComponentProps } from 'react'
import { ScrollView } from 'react-native'
import { useOrchestratorNavigation } from '../host/OrchestratorNavigationContext'

/** Scrolls inside the journey's sheet as well as on a whole screen. In the sheet `ref` stays empty. */
export function OrchestratorScrollView({ ref, children, ...props }: ComponentProps<typeof ScrollView>) {
  const { isFullScreen } = useOrchestratorNavigation()
  if (!isFullScreen)
    return (
      <BottomSheetScrollView {...scrollByKeyboard} {...props}>
        {children}
      </BottomSheetScrollView>
    )
  return (
    <ScrollView {...scrollByKeyboard} ref={ref} {...props}>
      {children}
    </ScrollView>
  )
}
OrchestratorScrollView.displayName = 'OrchestratorScrollView'
