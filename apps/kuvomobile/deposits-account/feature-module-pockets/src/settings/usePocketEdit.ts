/*
 * Splits editing in two: the tap marks it as pending and asks the sheet to close, and a second
 * call does the navigating.
 */
import { useCustomBottomSheet } from '@kuvo/ui-components'
import { FeatureModuleDepositsPocketsRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useRef } from 'react'
import { POCKET_SETTINGS_BOTTOM_SHEET_MODAL_ID, type SheetOfPocket } from './sheet'

/** Once the sheet has gone, the first step opens in its place. */
export function usePocketEdit({ pocketId, bottomSheetModalRef }: SheetOfPocket) {
  const { close } = useCustomBottomSheet()
  const navigation = useKuvoNavigation()
  // A ref rather than state: marking it needs no render, and a handler from an earlier render
  // still reads the current value.
  const isPending = useRef(false)
  return {
    handleEditPocket() {
      isPending.current = true
      if (bottomSheetModalRef.current) close(POCKET_SETTINGS_BOTTOM_SHEET_MODAL_ID, bottomSheetModalRef)
    },
    /** Answers whether anybody wanted to. */
    handleEditPocketNavigation() {
      if (!isPending.current) return false
      // Cleared before navigating, so a repeated call answers false and replaces nothing twice.
      isPending.current = false
      navigation.replace(Routes.EDIT_POCKET_CATEGORY, { pocketId })
      return true
    },
  }
}
