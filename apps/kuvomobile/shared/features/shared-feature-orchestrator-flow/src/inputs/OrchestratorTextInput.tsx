import { BottomSheetTextInput } from '@gorhom/bottom-sheet'
import type { ComponentProps } from 'react'
import { TextInput } from 'react-native'
import { useOrchestratorNavigation } from '../host/OrchestratorNavigationContext'

/** The keyboard moves the journey's sheet out of its way, too. In the sheet `ref` stays empty. */
export function OrchestratorTextInput({ ref, ...props }: ComponentProps<typeof TextInput>) {
  const { isFullScreen } = useOrchestratorNavigation()
  return isFullScreen ? <TextInput ref={ref} {...props} /> : <BottomSheetTextInput {...props} />
}
OrchestratorTextInput.displayName = 'OrchestratorTextInput'
