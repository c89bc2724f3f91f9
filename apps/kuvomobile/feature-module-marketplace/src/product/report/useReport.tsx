import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useAuth, useEnter } from '@kuvo/shared-state'
import { useRef } from 'react'
import { ReportProblemBottomSheet } from './ReportProblemBottomSheet'

/** Lets people tell what is wrong with a product; guests from their account. */
export function useReport(product: { productId: string; allySlug?: string }) {
  const modalRef = useRef<BottomSheetModal>(null)
  const { isLoggedIn } = useAuth()
  const { logIn } = useEnter()
  return {
    open: () => (isLoggedIn ? modalRef.current?.present() : logIn()),
    sheet: <ReportProblemBottomSheet modalRef={modalRef} {...product} />,
  }
}
