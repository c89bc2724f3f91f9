import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'

export const SESSION_MONITOR_MODULE_NAME = 'kuvomobile-feature-module-cash-out'

export const SessionMonitorEvent = {
  CASH_OUT_FEEDBACK: 'cash-out-feedback',
  CASH_OUT_ADD_FAVORITES: 'cash-out-add-favorites',
  CASH_OUT_AMOUNT: 'cash-out-amount',
  PSE_PAYMENT_FEEDBACK: 'pse-payment-feedback',
  CASH_OUT_ADD_FAVORITES_UTILS: 'cash-out-add-favorites-utils',
  CASH_OUT_REDUCER: 'cash-out-reducer',
  PSE_CONFIRMATION_DETAILS: 'pse-confirmation-details',
  PSE_OTP_DETAILS: 'pse-otp-details',
  INTERNAL_TRANSFER_ACCOUNT: 'internal-transfer-account',
  PSE_PAYMENT_CONFIRMATION: 'pse-payment-confirmation',
  CASH_OUT_BANK_SELECTION: 'cash-out-bank-selection',
  INTERNAL_ACCOUNT_NUMBER: 'internal-account-number',
  RESOLVE_BRE_B_KEY: 'resolve-bre-b-key',
  BRE_B_KEY_ACCOUNT: 'bre-b-key-account',
  WITHDRAWAL_SIMULATION: 'withdrawal-simulation',
} as const

/** Tells the session monitor what went wrong, and in which step. */
export const capture = (action: keyof typeof SessionMonitorEvent, error: unknown, extra?: Record<string, string>) =>
  AppSessionMonitor.captureException(error, {
    tags: { module: SESSION_MONITOR_MODULE_NAME, action: SessionMonitorEvent[action] },
    ...(extra && { extra }),
  })
