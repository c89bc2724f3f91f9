import type BottomSheet from '@gorhom/bottom-sheet'
import { CASH_ADVANCE_CLOSE_CHECKOUT } from '@kuvo/shared-feature-orchestrator-flow'
import { useEventListener } from '@kuvo/util-event-bus'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { StackActions } from '@react-navigation/native'
import { type RefObject, useRef } from 'react'

/** The journey and the introduction that has opened it. */
const SCREENS = 2

/** Closes a cash advance for good when its last step asks for it. */
export function useCashAdvanceCallbacks(sheet: RefObject<Pick<BottomSheet, 'close'> | null>, isFullScreen = false) {
  const navigation = useKuvoNavigation()
  const isClosed = useRef(false)
  useEventListener(CASH_ADVANCE_CLOSE_CHECKOUT, () => {
    // Two presses go back once.
    if (isClosed.current) return
    isClosed.current = true
    if (!isFullScreen) sheet.current?.close()
    navigation.dispatch(StackActions.pop(SCREENS))
  })
}
