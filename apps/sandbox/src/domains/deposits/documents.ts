import { colombian } from '../../core/dates.ts'

/** The documents since the account was opened, by year, the latest first. That of the running month or year isn't done. */
export function documentsSince(openedAt: Date, documentType: string) {
  const now = new Date()
  const isMonthly = documentType === 'STATEMENT'
  const ends: Date[] = []
  const opened = colombian(openedAt)
  // Midnight in Colombia.
  const end = new Date(Date.UTC(opened.getUTCFullYear(), isMonthly ? opened.getUTCMonth() + 1 : 12, 1, 5))
  while (!ends[0] || ends[0] <= now) {
    ends.unshift(new Date(end))
    end.setUTCMonth(end.getUTCMonth() + (isMonthly ? 1 : 12))
  }
  const documents = ends.map((createdAt) => {
    const last = colombian(new Date(createdAt.getTime() - 1))
    const month = isMonthly ? last.getUTCMonth() + 1 : null
    const year = last.getUTCFullYear()
    const id = [documentType.toLowerCase(), year, month].filter(Boolean).join('-')
    return { id, year, month, status: createdAt <= now ? 'GENERATED' : 'PENDING', createdAt: createdAt.toISOString() }
  })
  return [...Map.groupBy(documents, ({ year }) => year)].map(([year, documents]) => ({ year, documents }))
}
