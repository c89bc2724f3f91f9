/*
 * Closes the settings sheet and opens the lock confirmation within the same tap, without a pending
 * mark like the one for editing.
 */
import { useCustomBottomSheet } from '@kuvo/ui-components'
import { FeatureModuleDepositsPocketsRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { POCKET_SETTINGS_BOTTOM_SHEET_MODAL_ID, type SheetOfPocket } from './sheet'

export function usePocketLock({ pocketId, bottomSheetModalRef }: SheetOfPocket) {
  const { close } = useCustomBottomSheet()
  const navigation = useKuvoNavigation()
  return {
    handleLockPocket() {
      if (bottomSheetModalRef.current) close(POCKET_SETTINGS_BOTTOM_SHEET_MODAL_ID, bottomSheetModalRef)
      // Doesn't depend on the ref: without a mounted sheet only the closing is skipped.
      navigation.navigate(Routes.LOCK_POCKET_CONFIRMATION, { pocketId })
    },
  }
}
