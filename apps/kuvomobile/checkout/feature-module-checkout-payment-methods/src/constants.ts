/** Pay now, from a bank account. */
export const PSE_PAYMENT_METHOD_ID = 'BNPN_PSE'
/** Pay later, with the credit line. */
export const BNPL_CUPO_PAYMENT_METHOD_ID = 'BNPL_CUPO'
/** Pay later, with the larger credit. */
export const BNPL_ZUVERI_PAYMENT_METHOD_ID = 'BNPL_ZUVERI'

export const PSE_CONFIRMATION_COUNTDOWN_SECONDS = 3

export const FEATURE_MODULE_CHECKOUT_PAYMENT_METHODS_SELECT_PAYMENT_METHOD_KEY =
  'FEATURE_MODULE_CHECKOUT_PAYMENT_METHODS_SELECT_PAYMENT_METHOD'
