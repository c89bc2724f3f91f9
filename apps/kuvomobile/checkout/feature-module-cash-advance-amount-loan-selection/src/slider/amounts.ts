const STEP = 50_000

export interface Range {
  minAmount: number
  maxAmount: number
}

/** To the nearest multiple; from halfway on to the next one. */
export const snapToStep = (value: number) => Math.round(value / STEP) * STEP

export const clamp = (value: number, lower: number, upper: number) => Math.min(Math.max(value, lower), upper)

/** Rounded first and then kept within the limits, which needn't be multiples themselves. */
export const amountWithin = (value: number, { minAmount, maxAmount }: Range) =>
  clamp(snapToStep(value), minAmount, maxAmount)

/** The amount at a place on the track, from 0 to 1. */
export const amountAt = (place: number, range: Range) =>
  amountWithin(range.minAmount + place * (range.maxAmount - range.minAmount), range)

/** Where an amount stands on the track. Whoever has no choice sees it full. */
export const percentageOf = (amount: number, { minAmount, maxAmount }: Range) =>
  maxAmount > minAmount ? clamp((100 * (amount - minAmount)) / (maxAmount - minAmount), 0, 100) : 100

export const stride = STEP
