const twoDigits = (value: number) => String(value).padStart(2, '0')

/** From one moment to another. The minute that runs counts as one: 59 and a half are 60. */
export function getTimeDifference(first: Date, second: Date) {
  const difference = second.getTime() - first.getTime()
  const seconds = difference / 1000
  return {
    hours: twoDigits(Math.floor(seconds / 3600)),
    minutes: twoDigits(Math.floor((seconds % 3600) / 60) + 1),
    isPositive: difference >= 0,
  }
}
