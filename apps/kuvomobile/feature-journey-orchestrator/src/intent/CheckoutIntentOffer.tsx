import type { SharedState } from '@kuvo/shared-state'
import { lazyScreen, useKuvoRoute } from '@kuvo/util-navigation'
import { useSelector } from 'react-redux'

const WaitingPurchase = lazyScreen(() => import('./WaitingPurchase'), 'WaitingPurchase')

/** Stands on the home of whoever is logged in. Without a purchase that waits it does nothing at all. */
export function CheckoutIntentOffer() {
  const named = useKuvoRoute<{ checkoutIntentId?: string } | undefined>().params?.checkoutIntentId
  const waiting = useSelector(({ checkout }: SharedState) => checkout.checkoutIntentId)
  return named || waiting ? <WaitingPurchase /> : null
}
