import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { createContext, type ReactNode, type RefObject, use, useRef, useState } from 'react'
import { useFetchPurchase } from '../../data/usePurchases'
import type { PurchaseOrder } from '../../types'

export interface PurchaseDetailParams {
  applicationId: string
  /** Opened at the end of a payment, which nobody goes back to. */
  fromCheckout?: boolean
}

interface ScreenContextValue
  extends Pick<ReturnType<typeof useFetchPurchase>, 'data' | 'isError' | 'isPending' | 'refetch'> {
  /** Of several orders, the one that the sheet tells about. */
  order?: PurchaseOrder
  openOrder: (order: PurchaseOrder) => void
  sheet: RefObject<BottomSheetModal | null>
}

const ScreenContext = createContext<ScreenContextValue | null>(null)

export function ScreenContextProvider({ children }: { children: ReactNode }) {
  const { applicationId } = useKuvoRoute<PurchaseDetailParams>().params
  const { data, isError, isPending, refetch } = useFetchPurchase(applicationId, { includeChatId: true })
  const [order, setOrder] = useState<PurchaseOrder>()
  const sheet = useRef<BottomSheetModal>(null)
  function openOrder(order: PurchaseOrder) {
    setOrder(order)
    sheet.current?.present()
  }
  return (
    <ScreenContext value={{ data, isError, isPending, refetch, order, openOrder, sheet }}>{children}</ScreenContext>
  )
}

export function useScreenContext() {
  const context = use(ScreenContext)
  if (!context) throw new Error('useScreenContext must be used within a ScreenContextProvider')
  return context
}
