/**
 * Turns an amount of time into whole milliseconds, counting in hours by default.
 */
export const TIME_UNIT = { second: 1000, minute: 60_000, hour: 3_600_000 } as const

type TimeUnit = (typeof TIME_UNIT)[keyof typeof TIME_UNIT]

export const timeToMilliseconds = (amount: number, unit: TimeUnit = TIME_UNIT.hour) => Math.round(amount * unit)
