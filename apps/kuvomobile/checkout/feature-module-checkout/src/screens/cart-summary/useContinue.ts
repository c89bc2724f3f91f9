import { useCartStructureRework } from '@kuvo/data-access-feature-toggle'
import { useAuth } from '@kuvo/shared-state'
import { CheckoutRoutes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { CartItemState } from '../../cart/stock'
import type { CartItem, CartItemUpdate } from '../../data/types'
import { useNotices } from '../../feedback/useNotices'
import { useCartSummaryContext } from '../../hooks/cart/CartSummaryContext'

/** Of what is chosen and short, as many as are left: the purchase takes nothing else. */
const lowered = (items: readonly CartItem[]): CartItemUpdate[] =>
  items.flatMap(({ itemId, isSelected, state, offer }) =>
    isSelected && state === CartItemState.INSUFFICIENT_STOCK ? [{ itemId, quantity: offer.availableQuantity }] : [],
  )

/** From the cart to the delivery, once the server's cart holds what is to be bought. */
export function useContinue(availableItems: CartItem[]) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.cart-summary.optimal.toasts' })
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()
  const { updateCartItems } = useCartSummaryContext()
  const { tellFailure } = useNotices()
  const [isPreparing, setIsPreparing] = useState(false)

  async function proceed() {
    if (isPreparing) return
    const updates = lowered(availableItems)
    if (updates.length > 0) {
      setIsPreparing(true)
      try {
        await updateCartItems(updates)
      } catch {
        const purpose = 'continue-error-toast'
        return tellFailure({ purpose, title: t('continue-error.title'), description: t('continue-error.description') })
      } finally {
        setIsPreparing(false)
      }
    }
    if (isInSight()) navigation.navigate(CheckoutRoutes.FEATURE_MODULE_CHECKOUT_PURCHASE_SUMMARY)
  }
  return { isPreparing, proceed }
}

/** Where nobody can tick anything, everything that can be had is to be bought. */
export function useEverythingChosen(availableItems: CartItem[]) {
  const { isCheckboxSelectionEnabled } = useCartStructureRework(useAuth().id)
  const { updateCartItems, areItemsBeingUpdated } = useCartSummaryContext()
  const left = availableItems.filter(({ isSelected }) => !isSelected).map(({ itemId }) => itemId)
  const tried = useRef('')
  const wanted = isCheckboxSelectionEnabled ? '' : left.join()

  const choose = useEffectEvent(() => {
    // What was refused once would be asked for without end.
    if (tried.current === wanted) return
    tried.current = wanted
    updateCartItems(left.map((itemId) => ({ itemId, isSelected: true }))).catch(() => undefined)
  })
  useEffect(() => {
    if (wanted && !areItemsBeingUpdated) choose()
  }, [wanted, areItemsBeingUpdated])
}
