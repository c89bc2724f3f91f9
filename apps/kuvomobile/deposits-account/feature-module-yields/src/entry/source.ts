/** Before an amount that was earned. */
export const YIELDS_AMOUNT_PREFIX = '↗ '

/** From where somebody opened their earnings. */
export const YIELDS_EVENT_SOURCE = {
  HOME_BANNER: 'savings_home_banner',
  EARNINGS_DETAILS: 'savings_home_earning_details',
} as const

export type YieldsEventSource = (typeof YIELDS_EVENT_SOURCE)[keyof typeof YIELDS_EVENT_SOURCE]
