import { daysUntil, inDays } from '../../core/dates.ts'
import { money } from '../../core/money.ts'
import { type Account, balanceOf, type Movement, toCents } from './movements.ts'

const monthName = new Intl.DateTimeFormat('es-CO', { month: 'long', timeZone: 'UTC' })
const dailyRate = 0.0072 / 30
export const yearlyRate = '9 % E. A.'

/** What an account has earned on each day until yesterday, by what lay in it when that day ended. */
function earnings(movements: Movement[], { accountId, openedAt }: Account) {
  const own = movements.filter((movement) => movement.accountId === accountId)
  return Array.from({ length: -daysUntil(openedAt) }, (_, index) => {
    const daysAgo = index + 1
    const { total } = balanceOf(
      own.filter(({ createdAt }) => daysUntil(createdAt) <= -daysAgo),
      accountId,
    )
    // A day of Colombia's calendar, as UTC would write it.
    return { day: inDays(-daysAgo - 5 / 24), earned: Math.max(0, total) * dailyRate }
  })
}

const sumOf = (days: ReturnType<typeof earnings>) => toCents(days.reduce((sum, { earned }) => sum + earned, 0))

/** What it has earned in a year, in all and month by month. */
export function yieldsOf(movements: Movement[], account: Account, year: number) {
  const days = earnings(movements, account).filter(({ day }) => day.getUTCFullYear() === year)
  const months = Array.from({ length: 12 }, (_, month) => sumOf(days.filter(({ day }) => day.getUTCMonth() === month)))
  const best = Math.max(...months)
  return {
    yields: {
      startDate: new Date(Math.max(Date.UTC(year, 0, 1), account.openedAt.getTime())).toISOString(),
      endDate: new Date(Math.min(Date.UTC(year, 11, 31), Date.now())).toISOString(),
      yieldEarned: toCents(months.reduce((sum, earned) => sum + earned, 0)),
    },
    monthlyBars: months.map((earned, month) => {
      const name = monthName.format(new Date(Date.UTC(year, month, 1)))
      return {
        monthName: name.charAt(0).toUpperCase() + name.slice(1),
        normalizedValue: best === 0 ? 0 : Number((earned / best).toFixed(4)),
        monthNumber: month + 1,
        year,
        yieldEarned: money(earned),
      }
    }),
  }
}

/** What it has earned since it was opened, and yesterday. */
export function earnedSoFar(movements: Movement[], account: Account) {
  const days = earnings(movements, account)
  return { total: sumOf(days), yesterday: sumOf(days.slice(0, 1)) }
}
