/*
 * Pairs a sheet's ref with functions that do nothing until it is mounted.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useRef } from 'react'

export function useBenefitsBottomSheet() {
  const ref = useRef<BottomSheetModal>(null)
  return { ref, open: () => ref.current?.present(), close: () => ref.current?.dismiss() }
}
