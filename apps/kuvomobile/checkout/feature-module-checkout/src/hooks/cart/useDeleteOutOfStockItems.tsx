import { ToastsContext, ToastVariant } from '@kuvo/ui-components'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { reportFailure } from '../../data/reported'
import { SessionMonitorEvent } from '../../data/SessionMonitorEvent'
import { ErrorToast } from '../../feedback/ErrorToast'
import { InfoToast } from '../../feedback/InfoToast'
import { useUpdateCartItems } from './useUpdateCartItems'

/** Takes out what nobody can buy any more, and tells how that went. It never rejects. */
export function useDeleteOutOfStockItems(itemIds: string[]) {
  const { mutateAsync } = useUpdateCartItems()
  const { showToast, removeToast } = use(ToastsContext)
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.cart-summary.optimal.toasts' })

  return async () => {
    if (itemIds.length === 0) return
    const id = `removed-out-of-stock-items-${crypto.randomUUID()}`
    try {
      await mutateAsync(itemIds.map((itemId) => ({ itemId, quantity: 0 })))
      const key = itemIds.length > 1 ? 'remove-out-of-stock-items' : 'remove-out-of-stock-item'
      showToast({ id, message: <InfoToast description={t(`${key}.description`)} /> })
    } catch (error) {
      const extra = { itemCount: itemIds.length, itemIds: JSON.stringify(itemIds) }
      reportFailure(error, { action: SessionMonitorEvent.REMOVE_OUT_OF_STOCK_ITEMS, extra })
      showToast({
        id,
        variant: ToastVariant.error,
        message: (
          <ErrorToast
            title={t('remove-out-of-stock-items-error.title')}
            description={t('remove-out-of-stock-items-error.description')}
            onPress={() => removeToast(id)}
          />
        ),
      })
    }
  }
}
