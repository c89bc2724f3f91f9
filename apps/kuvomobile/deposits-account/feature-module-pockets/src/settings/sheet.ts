/*
 * Gives the settings hooks one id and one input shape for reaching the same sheet.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import type { RefObject } from 'react'

export const POCKET_SETTINGS_BOTTOM_SHEET_MODAL_ID = 'POCKET_SETTINGS_BOTTOM_SHEET_MODAL'

export interface SheetOfPocket {
  pocketId: string
  bottomSheetModalRef: RefObject<BottomSheetModal | null>
}
