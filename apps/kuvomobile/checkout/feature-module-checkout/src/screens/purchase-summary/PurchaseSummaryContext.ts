import { createContext, use } from 'react'
import type { useUpdatePackageShippingOption } from '../../hooks/cart/useUpdatePackageShippingOption'

interface PurchaseSummaryValue {
  updateShippingOption: ReturnType<typeof useUpdatePackageShippingOption>['mutateAsync']
}

export const PurchaseSummaryContext = createContext<PurchaseSummaryValue | undefined>(undefined)

export function usePurchaseSummaryContext() {
  const value = use(PurchaseSummaryContext)
  if (!value) throw new Error('usePurchaseSummaryContext must be used within the purchase summary')
  return value
}
