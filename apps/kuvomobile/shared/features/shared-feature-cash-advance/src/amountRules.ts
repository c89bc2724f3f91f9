import type { AdvanceConfig } from './advanceConfig'

export const MIN_AMOUNT = 50_000
export const DEFAULT_MAX_AMOUNT = 1_000_000

/** A missing bound doesn't bind. */
export interface AmountLimits {
  minAmount?: number
  maxAmount?: number
}

interface LimitsInput {
  /** The server leads this application, and knows what this person may borrow. */
  isPilotEnabled: boolean
  payload: { cashAdvanceLimits?: AmountLimits | null }
  toggleConfig?: AdvanceConfig | null
}

export function resolveAmountLimits({ isPilotEnabled, payload, toggleConfig }: LimitsInput): AmountLimits {
  if (isPilotEnabled && payload.cashAdvanceLimits) {
    const { minAmount, maxAmount } = payload.cashAdvanceLimits
    return { minAmount, maxAmount }
  }
  return { minAmount: MIN_AMOUNT, maxAmount: toggleConfig?.maxAmount ?? DEFAULT_MAX_AMOUNT }
}

/** Whatever isn't a digit only makes an amount easier to read. */
export const parseNumericValue = (text: string) => Number(text.replace(/[^0-9]/g, ''))

/** A maximum of 0 is none. */
export function computeAmountError({
  numericValue,
  minAmount = 0,
  maxAmount = 0,
}: AmountLimits & { numericValue: number }): 'below-min' | 'above-max' | undefined {
  if (numericValue > 0 && numericValue < minAmount) return 'below-min'
  if (maxAmount > 0 && numericValue > maxAmount) return 'above-max'
  return undefined
}
