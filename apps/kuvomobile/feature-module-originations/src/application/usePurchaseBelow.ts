import { CheckoutRoutes, FeatureJourneyCheckoutRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useState } from 'react'

const { FEATURE_JOURNEY_CHECKOUT_MAIN: PAYMENT } = FeatureJourneyCheckoutRoutes

/**
 * Where whoever was about to pay goes on afterwards. It's their cart, if they came from there: what it costs may depend
 * on the credit.
 */
export function usePurchaseBelow() {
  const navigation = useKuvoNavigation()
  const [purchase] = useState(() => {
    const open =
      navigation
        .getState()
        .routes.at(-2)
        ?.state?.routes.map(({ name }) => name) ?? []
    if (open.at(-1) !== PAYMENT) return
    return open.includes(CheckoutRoutes.FEATURE_MODULE_CHECKOUT) ? CheckoutRoutes.FEATURE_MODULE_CHECKOUT : PAYMENT
  })
  return purchase
}
