import { AddressManagementFlowRoutes, CheckoutRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useEnterForCart } from '../hooks/guests/useEnterForCart'
import type { NavigatedFromScreen } from '../routes'

/** Where a section about the address leads. */
export function useAddressPlaces(navigatedFromScreen: NavigatedFromScreen) {
  const navigation = useKuvoNavigation()
  const { logIn } = useEnterForCart()
  return {
    openAddresses: () =>
      navigation.navigate(CheckoutRoutes.FEATURE_MODULE_CHECKOUT_ADDRESS_FLOW, {
        screen: AddressManagementFlowRoutes.FEATURE_MODULE_CHECKOUT_ADDRESS_MANAGEMENT,
        params: { navigatedFromScreen },
      }),
    identify: logIn,
  }
}
