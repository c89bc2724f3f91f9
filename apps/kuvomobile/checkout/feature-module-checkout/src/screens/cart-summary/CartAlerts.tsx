import { useCartStructureRework } from '@kuvo/data-access-feature-toggle'
import { useCanPayInInstallments } from '@kuvo/shared-feature-benefits'
import { useAuth } from '@kuvo/shared-state'
import { useState } from 'react'
import { CartAlertsContainer, PriceChangeDismissableAlert } from '../../components/PriceNotices'
import type { CartItem } from '../../data/types'
import type { useCartSummary } from '../../hooks/cart/useCartSummary'
import { SweetWarning } from './SweetWarning'

type Summary = Pick<
  ReturnType<typeof useCartSummary>,
  'creditView' | 'outOfStockItemIds' | 'handleDeleteOutOfStockItems'
>

interface CartAlertsProps extends Summary {
  availableItems: CartItem[]
}

/** Closed notices come back with other news only. */
function useClosable(news: string) {
  const [closed, setClosed] = useState('')
  return { isShown: news !== '' && news !== closed, close: () => setClosed(news) }
}

export function CartAlerts({
  creditView,
  outOfStockItemIds,
  handleDeleteOutOfStockItems,
  availableItems,
}: CartAlertsProps) {
  const { isSweetWarningEnabled, isPriceChangeNotificationEnabled } = useCartStructureRework(useAuth().id)
  const changed = availableItems.filter(({ offer }) => typeof offer.earlierPriceAmount === 'number')
  const prices = useClosable(changed.map(({ itemId, offer }) => `${itemId}/${offer.priceAmount}`).join())
  const soldOut = useClosable(outOfStockItemIds.join())
  const { exceededCreditLimit, formattedCupoAvailable } = creditView

  const hasPrices = isPriceChangeNotificationEnabled && prices.isShown
  const hasSoldOut = isSweetWarningEnabled && soldOut.isShown
  // For whoever has less than the smallest purchase, taking something out helps nothing.
  const canPayInInstallments = useCanPayInInstallments()
  const hasCredit = exceededCreditLimit && formattedCupoAvailable !== '' && canPayInInstallments
  if (!hasPrices && !hasSoldOut && !hasCredit) return null
  return (
    <CartAlertsContainer>
      {hasSoldOut && (
        <SweetWarning
          variant={outOfStockItemIds.length > 1 ? 'unavailable-multiple' : 'unavailable-single'}
          onDismiss={soldOut.close}
          onPressAction={() => void handleDeleteOutOfStockItems()}
        />
      )}
      {hasPrices && <PriceChangeDismissableAlert onDismiss={prices.close} />}
      {hasCredit && <SweetWarning formattedCupoAvailable={formattedCupoAvailable} />}
    </CartAlertsContainer>
  )
}
