import { ToastProvider } from '@kuvo/ui-components'
import { useMemo } from 'react'
import { View, type ViewProps } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CartSummaryContext } from '../../hooks/cart/CartSummaryContext'
import { useItemsExceededMaxQuantity } from '../../hooks/cart/useItemsExceededMaxQuantity'
import { useRemoveCartItem } from '../../hooks/cart/useRemoveCartItem'
import { useUpdateCartItemQuantity } from '../../hooks/cart/useUpdateCartItemQuantity'
import { useUpdateCartItems } from '../../hooks/cart/useUpdateCartItems'
import { useIsCheckoutDisabled } from '../../hooks/useIsCheckoutDisabled'
import { CartSummaryDeleteFlowProvider } from './delete-flow/CartSummaryDeleteFlowProvider'

interface ContentProps extends ViewProps {
  /** The tabs are there, too. Without them the cart fills the screen to its edges. */
  shouldShowNavbar: boolean
  isDeleteFlowEnabled: boolean
  onPendingDeleteChange?: (isPending: boolean) => void
}

/** What all pieces of the cart change it with, and where they say so. */
export function Content({
  shouldShowNavbar,
  isDeleteFlowEnabled,
  onPendingDeleteChange,
  style,
  children,
  ...rest
}: ContentProps) {
  const insets = useSafeAreaInsets()
  const edges = shouldShowNavbar ? { paddingTop: insets.top, paddingBottom: insets.bottom } : undefined
  const { mutateAsync: removeItem, isPending: isItemBeingRemoved } = useRemoveCartItem()
  const { mutateAsync: updateItemQuantity } = useUpdateCartItemQuantity()
  const { mutateAsync: updateCartItems, isPending: areItemsBeingUpdated } = useUpdateCartItems()
  const { exceededAvailableStock, exceededAvailableStockItemIds, setExceededAvailableStock } =
    useItemsExceededMaxQuantity()
  const isCheckoutDisabled = useIsCheckoutDisabled()
  const value = useMemo(
    () => ({
      removeItem,
      updateItemQuantity,
      updateCartItems,
      isItemBeingRemoved,
      areItemsBeingUpdated,
      exceededAvailableStock,
      exceededAvailableStockItemIds,
      setExceededAvailableStock,
      isCheckoutDisabled,
    }),
    [
      removeItem,
      updateItemQuantity,
      updateCartItems,
      isItemBeingRemoved,
      areItemsBeingUpdated,
      exceededAvailableStock,
      exceededAvailableStockItemIds,
      setExceededAvailableStock,
      isCheckoutDisabled,
    ],
  )
  return (
    <View {...rest} style={[{ flex: 1 }, edges, style]}>
      <CartSummaryContext value={value}>
        <ToastProvider>
          <CartSummaryDeleteFlowProvider enabled={isDeleteFlowEnabled} onPendingDeleteChange={onPendingDeleteChange}>
            {children}
          </CartSummaryDeleteFlowProvider>
        </ToastProvider>
      </CartSummaryContext>
    </View>
  )
}
