export const SESSION_MONITOR_CHECKOUT_MODULE_NAME = 'checkout'

/** What the checkout was doing when something failed, for the session monitor. */
export const SessionMonitorEvent = {
  VERIFY_CLIENT_RECOMMENDATIONS_CONFIG: 'verify-client-recommendations-config',
  REMOVE_OUT_OF_STOCK_ITEMS: 'remove-out-of-stock-items',
  REMOVE_CART_ITEM: 'remove-cart-item',
  UPDATE_CART_ITEM_QUANTITY: 'update-cart-item-quantity',
  UPDATE_CART_ITEMS: 'update-cart-items',
  GET_CART_SUMMARY: 'get-cart-summary',
  GET_SHIPPING_ADDRESSES: 'get-shipping-addresses',
  DELETE_SHIPPING_ADDRESS: 'delete-shipping-address',
  UPDATE_SHIPPING_ADDRESS: 'update-shipping-address',
  ADD_SHIPPING_ADDRESS: 'add-shipping-address',
  SELECT_SHIPPING_ADDRESS: 'select-shipping-address',
  UPDATE_CHECKOUT_PACKAGE_SHIPPING_METHOD: 'update-checkout-package-shipping-method',
  GET_INCENTIVES: 'get-incentives',
  GET_LIST_DEPARTMENTS: 'get-list-departments',
  GET_LIST_MUNICIPALITIES: 'get-list-municipalities',
  GET_LIST_NEIGHBORHOODS: 'get-list-neighborhoods',
  GET_LIST_STREET_PRINCIPAL_TYPES: 'get-list-street-principal-types',
  CHECKOUT_CART: 'checkout-cart',
  GET_PRODUCT_RECOMMENDATIONS: 'get-product-recommendations',
  CREATE_CART_FROM_GUEST: 'create-cart-from-guest',
  GET_INITIAL_CART_INFO: 'get-initial-cart-info',
  CLONE_GUEST_CART_V2: 'clone-guest-cart-v2',
} as const
export type SessionMonitorEvent = (typeof SessionMonitorEvent)[keyof typeof SessionMonitorEvent]
