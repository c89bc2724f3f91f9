import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { createContext, type ReactNode, use, useRef } from 'react'
import type { CartItem } from '../../../data/types'
import { DeleteConfirmationSheet } from './DeleteConfirmationSheet'
import { useRemoval } from './useRemoval'

type Asked = Pick<CartItem, 'itemId' | 'name'>

interface FlowProps {
  /** Whether a deletion is on its way. */
  onPendingDeleteChange?: (isPending: boolean) => void
}

/** Asks before an item is taken out of the cart. */
export function useCartSummaryDeleteFlow({ onPendingDeleteChange }: FlowProps = {}) {
  const bottomSheetModalRef = useRef<BottomSheetModal>(null)
  const asked = useRef<Asked | undefined>(undefined)
  const remove = useRemoval()
  return {
    bottomSheetModalRef,
    requestDelete(item: Asked) {
      asked.current = item
      bottomSheetModalRef.current?.present()
    },
    async handleConfirmDeletion() {
      // A second press on a sheet that is closing finds nothing.
      const item = asked.current
      asked.current = undefined
      bottomSheetModalRef.current?.dismiss()
      if (!item) return
      onPendingDeleteChange?.(true)
      await remove(item)
      onPendingDeleteChange?.(false)
    },
    handleCancelConfirmation: () => bottomSheetModalRef.current?.dismiss(),
    handleSheetClose() {
      asked.current = undefined
    },
  }
}

type Flow = ReturnType<typeof useCartSummaryDeleteFlow>

export const CartSummaryDeleteFlowProviderContext = createContext<Flow | null>(null)

/** Nothing where the cart doesn't ask. */
export const useCartSummaryDeleteFlowContext = () => use(CartSummaryDeleteFlowProviderContext)

interface ProviderProps extends FlowProps {
  enabled: boolean
  children?: ReactNode
}

export function CartSummaryDeleteFlowProvider({ enabled, onPendingDeleteChange, children }: ProviderProps) {
  const flow = useCartSummaryDeleteFlow({ onPendingDeleteChange })
  if (!enabled) return children
  return (
    <CartSummaryDeleteFlowProviderContext value={flow}>
      {children}
      <DeleteConfirmationSheet
        bottomSheetModalRef={flow.bottomSheetModalRef}
        onCancel={flow.handleCancelConfirmation}
        onConfirm={() => void flow.handleConfirmDeletion()}
        onClose={flow.handleSheetClose}
      />
    </CartSummaryDeleteFlowProviderContext>
  )
}
