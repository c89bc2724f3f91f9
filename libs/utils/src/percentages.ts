/** By how many percent `compared` lies below `reference`: 20 for a price that fell from 100 to 80. */
export const calculatePercentageDiff = (reference: number, compared: number) => percent(reference - compared, reference)

export const calculateUsedPercentage = (used: number, total: number) => percent(used, total)

/** "12.34%" */
export const numberToPercentage = (fraction: number, decimals = 0) => `${hundredfold(fraction).toFixed(decimals)}%`

// Nothing of nothing is 0 %: totals are 0 until they are loaded.
const percent = (part: number, whole: number) => (whole ? Math.round(hundredfold(part / whole)) : 0)

// 0.285 * 100 is 28.499999999999996, which would round the wrong way.
const hundredfold = (fraction: number) => Number((fraction * 100).toPrecision(12))
