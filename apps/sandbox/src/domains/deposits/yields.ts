import { money } from '../../core/money.ts'

const monthName = new Intl.DateTimeFormat('es-CO', { month: 'long', timeZone: 'UTC' })
const monthlyRate = 0.0072
export const yearlyRate = '9 % E. A.'

/** What a balance that grew month by month has earned in a year. */
export function yieldsOf(balance: number, openedAt: Date, year: number) {
  const now = new Date()
  const earned = Array.from({ length: 12 }, (_, month) => {
    const start = Date.UTC(year, month, 1)
    if (start > now.getTime() || Date.UTC(year, month + 1, 1) <= openedAt.getTime()) return 0
    const monthsAgo = (now.getUTCFullYear() - year) * 12 + now.getUTCMonth() - month
    const part = monthsAgo === 0 ? now.getUTCDate() / 30 : 1
    return Math.round(balance * 0.96 ** monthsAgo * monthlyRate * part * 100) / 100
  })
  const best = Math.max(...earned)
  const endOfYear = Date.UTC(year, 11, 31)
  return {
    yields: {
      startDate: new Date(Math.max(Date.UTC(year, 0, 1), openedAt.getTime())).toISOString(),
      endDate: new Date(Math.min(endOfYear, now.getTime())).toISOString(),
      yieldEarned: Math.round(earned.reduce((sum, value) => sum + value, 0) * 100) / 100,
    },
    monthlyBars: earned.map((value, month) => {
      const name = monthName.format(new Date(Date.UTC(year, month, 1)))
      return {
        monthName: name.charAt(0).toUpperCase() + name.slice(1),
        normalizedValue: best === 0 ? 0 : Number((value / best).toFixed(4)),
        monthNumber: month + 1,
        year,
        yieldEarned: money(value),
      }
    }),
  }
}

/** What it has earned since it was opened, and yesterday. */
export function earnedSoFar(balance: number, openedAt: Date) {
  let total = 0
  for (let year = openedAt.getUTCFullYear(); year <= new Date().getUTCFullYear(); year++) {
    total += yieldsOf(balance, openedAt, year).yields.yieldEarned
  }
  return { total: Math.round(total * 100) / 100, yesterday: Math.round((balance * monthlyRate * 100) / 30) / 100 }
}
