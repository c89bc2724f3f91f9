import { AddressManagementFlowRoutes, CheckoutRoutes } from '@kuvo/util-navigation'
import type { ShippingAddress } from './data/types'

const { FEATURE_MODULE_CHECKOUT, FEATURE_MODULE_CHECKOUT_ADDRESS_FLOW, ...screens } = CheckoutRoutes

/** Which routes lie inside the checkout: a journey that mounts it opens them all by their bare names. */
export const insideCheckout = {
  [FEATURE_MODULE_CHECKOUT]: [...Object.values(screens), FEATURE_MODULE_CHECKOUT_ADDRESS_FLOW],
  [FEATURE_MODULE_CHECKOUT_ADDRESS_FLOW]: Object.values(AddressManagementFlowRoutes),
}

/** From where somebody went to choose an address, and so where they return to. */
export const NavigatedFromScreen = {
  ACCOUNT_VALIDATION: 'account-validation',
  CART_SUMMARY: 'cart-summary',
  PURCHASE_SUMMARY: 'purchase-summary',
} as const
export type NavigatedFromScreen = (typeof NavigatedFromScreen)[keyof typeof NavigatedFromScreen]

type Routes = typeof CheckoutRoutes
type AddressRoutes = typeof AddressManagementFlowRoutes

/** Opened from a button that has told analytics already. */
type Quiet = { ampliParams?: { shouldNotFireEvent: boolean } }

/** How the choice of an address ended, for the screen that people return to. */
export type AddressOutcome = { showUpdatedAddressToast?: boolean; showUpdatedAddressErrorToast?: boolean }

export type AddressManagementStackParamList = {
  [Route in AddressRoutes['FEATURE_MODULE_CHECKOUT_ADDRESS_MANAGEMENT']]:
    | (Quiet & {
        navigatedFromScreen?: NavigatedFromScreen
        showAddSubmittedToast?: boolean
        showUpdateSubmittedToast?: boolean
      })
    | undefined
} & {
  [Route in AddressRoutes['FEATURE_MODULE_CHECKOUT_ADDRESS_MANAGEMENT_FORM']]:
    | { navigatedFromScreen?: NavigatedFromScreen; address?: ShippingAddress }
    | undefined
}

export type CheckoutStackParamList = {
  [Route in Routes['FEATURE_MODULE_CHECKOUT_CART_SUMMARY']]: (Quiet & AddressOutcome) | undefined
} & {
  [Route in Routes['FEATURE_MODULE_CHECKOUT_PURCHASE_SUMMARY'] | Routes['FEATURE_MODULE_CHECKOUT_ACCOUNT_VALIDATION']]:
    | AddressOutcome
    | undefined
} & {
  [Route in Routes['FEATURE_MODULE_CHECKOUT_ORIGINATIONS'] | Routes['FEATURE_MODULE_CHECKOUT_CART_CHECKOUT']]:
    | { originationsUrl?: string }
    | undefined
} & {
  [Route in Routes['FEATURE_MODULE_CHECKOUT_ADDRESS_FLOW']]:
    | { screen?: keyof AddressManagementStackParamList; params?: object }
    | undefined
}
