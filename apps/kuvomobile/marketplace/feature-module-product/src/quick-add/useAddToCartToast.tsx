import type { AddOutcome } from '@kuvo/shared-feature-marketplace'
import { useCartRoute } from '@kuvo/shared-feature-marketplace'
import { ToastsContext, ToastVariant } from '@kuvo/ui-components'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { use } from 'react'
import { AddToCartErrorToast } from './AddToCartErrorToast'
import { AddToCartSuccessToast } from './AddToCartSuccessToast'
import { addToCartToast } from './addToCartToast'

/** Long enough to read it and press what it offers. */
const DURATION = 6000

/** Says of one product whether it is in the cart, wherever its person is by then. */
export function useAddToCartToast() {
  const { showToast, removeToast } = use(ToastsContext)
  const navigation = useKuvoNavigation()
  const cart = useCartRoute()

  function showOutcome(outcome: AddOutcome, name: string) {
    if (outcome === 'added' && !addToCartToast.isNeeded()) return
    const id = `add-to-cart-${crypto.randomUUID()}`
    const remove = () => removeToast(id)
    const openCart = () => {
      remove()
      navigation.navigate(cart)
    }
    addToCartToast.replace(remove)
    if (outcome === 'added') {
      const message = <AddToCartSuccessToast name={name} onPress={openCart} />
      showToast({ id, duration: DURATION, message })
    } else {
      const message = <AddToCartErrorToast name={name} isUnknown={outcome === 'unknown'} onPress={remove} />
      showToast({ id, duration: DURATION, variant: ToastVariant.error, message })
    }
  }
  return { showOutcome }
}
