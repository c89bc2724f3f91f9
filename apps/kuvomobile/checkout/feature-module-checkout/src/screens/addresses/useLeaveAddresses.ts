import { CheckoutRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { type AddressOutcome, NavigatedFromScreen } from '../../routes'

const origins: Record<NavigatedFromScreen, string> = {
  [NavigatedFromScreen.CART_SUMMARY]: CheckoutRoutes.FEATURE_MODULE_CHECKOUT_CART_SUMMARY,
  [NavigatedFromScreen.PURCHASE_SUMMARY]: CheckoutRoutes.FEATURE_MODULE_CHECKOUT_PURCHASE_SUMMARY,
  [NavigatedFromScreen.ACCOUNT_VALIDATION]: CheckoutRoutes.FEATURE_MODULE_CHECKOUT_CART_SUMMARY,
}

/** Out of the address flow: back to where somebody came from, which says how it ended. */
export function useLeaveAddresses(from?: NavigatedFromScreen) {
  const navigation = useKuvoNavigation()
  return (outcome?: AddressOutcome) => {
    const around = navigation.getParent<typeof navigation>() ?? navigation
    const origin = from && origins[from]
    if (origin && outcome) around.popTo(origin, outcome)
    else around.goBack()
  }
}
