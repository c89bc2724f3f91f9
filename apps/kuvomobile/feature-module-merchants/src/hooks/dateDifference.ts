interface Span {
  now: Date
  date: Date
}

const HOUR_MS = 3_600_000

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0')

/** "05:07:09". The hours may be more than a day's. */
export function getFormattedTimeDifference({ now, date }: Span) {
  const seconds = (date.getTime() - now.getTime()) / 1000
  return [seconds / 3600, (seconds % 3600) / 60, seconds % 60].map(twoDigits).join(':')
}

export function getDateDifference({ now, date }: Span) {
  const msDifference = date.getTime() - now.getTime()
  const hourDifference = msDifference / HOUR_MS
  return {
    msDifference,
    hourDifference,
    dayDifference: Math.round(hourDifference / 24),
    timeDifference: getFormattedTimeDifference({ now, date }),
  }
}
