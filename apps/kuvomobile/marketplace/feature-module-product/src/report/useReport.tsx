import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useEnterFromShop } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import { useRef } from 'react'
import { ReportProblemBottomSheet } from './ReportProblemBottomSheet'

/** Lets people tell what is wrong with a product; guests from their account. */
export function useReport(product: { productId: string; allySlug?: string }) {
  const modalRef = useRef<BottomSheetModal>(null)
  const { isLoggedIn } = useAuth()
  const enter = useEnterFromShop()
  return {
    open: () => (isLoggedIn ? modalRef.current?.present() : enter({ productId: product.productId })),
    sheet: <ReportProblemBottomSheet modalRef={modalRef} {...product} />,
  }
}
