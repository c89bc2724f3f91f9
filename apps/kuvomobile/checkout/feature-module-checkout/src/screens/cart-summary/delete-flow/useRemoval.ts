import { useTranslation } from 'react-i18next'
import type { CartItem } from '../../../data/types'
import { useNotices } from '../../../feedback/useNotices'
import { useCartSummaryContext } from '../../../hooks/cart/CartSummaryContext'

/** Takes an item out of the cart, and says how that went. It never rejects. */
export function useRemoval() {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.cart-summary.optimal.toasts' })
  const { removeItem } = useCartSummaryContext()
  const { tell, tellFailure } = useNotices()
  return async ({ itemId, name }: Pick<CartItem, 'itemId' | 'name'>) => {
    try {
      await removeItem({ itemId })
      tell(t('removed.description', { name }))
    } catch {
      const purpose = 'remove-item-error-toast'
      tellFailure({ purpose, title: t('remove-error.title'), description: t('remove-error.description') })
    }
  }
}
