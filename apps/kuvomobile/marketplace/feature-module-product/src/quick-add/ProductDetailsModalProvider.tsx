import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { type ReactNode, useRef, useState } from 'react'
import { ProductDetailsModal } from './ProductDetailsModal'
import { ProductDetailsModalContext, type QuickAddProduct } from './ProductDetailsModalContext'

/** Around a list of products: whatever its cards hand to `setProduct` can be added to the cart from one sheet. */
export function ProductDetailsModalProvider({ children }: { children?: ReactNode }) {
  const [product, setProduct] = useState<QuickAddProduct | null>(null)
  const modalRef = useRef<BottomSheetModal>(null)
  const value = { product, setProduct, modalRef }
  return (
    <ProductDetailsModalContext value={value}>
      {children}
      <ProductDetailsModal {...value} />
    </ProductDetailsModalContext>
  )
}
