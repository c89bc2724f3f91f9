import type { MarketplaceState } from '@kuvo/shared-state'
import { CheckoutRoutes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useCreateCartFromGuest } from '../../hooks/guests/useCreateCartFromGuest'
import { checkoutActions } from '../../state/checkoutStore'

/** The shop's login may be slow, or fail; the cart needn't wait for it any longer. */
const LOGIN_MS = 5_000
/** By then people want to know what is going on. */
const PATIENCE_MS = 20_000

/** Brings a guest's cart along through their login, and leads them to it. */
export function useAccountValidation() {
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()
  const dispatch = useDispatch()
  const hasShopLogin = useSelector(({ marketplace }: { marketplace: MarketplaceState }) =>
    Boolean(marketplace.cart.authOMSToken),
  )
  const [isReady, setIsReady] = useState(false)
  const [isLate, setIsLate] = useState(false)
  const { mutateAsync: handOver, isError, isPending } = useCreateCartFromGuest({ deactivateSource: true })
  const goOn = () => navigation.replace(CheckoutRoutes.FEATURE_MODULE_CHECKOUT_CART_SUMMARY)

  async function bringCart() {
    try {
      await handOver()
      if (isInSight()) goOn()
    } catch {
      // The page says so, and offers another try.
    }
  }

  const begin = useEffectEvent(() => void bringCart())
  const arrive = useEffectEvent(() => void dispatch(checkoutActions.markCheckoutIntentConsumed()))
  useEffect(() => {
    arrive()
    const login = setTimeout(() => setIsReady(true), LOGIN_MS)
    const patience = setTimeout(() => setIsLate(true), PATIENCE_MS)
    return () => {
      clearTimeout(login)
      clearTimeout(patience)
    }
  }, [])
  const canBegin = hasShopLogin || isReady
  useEffect(() => {
    if (canBegin) begin()
  }, [canBegin])

  return { hasFailed: !isPending && isError, isLate, tryAgain: () => void bringCart(), goOn }
}
