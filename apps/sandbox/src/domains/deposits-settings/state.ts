import type { Context, Person } from '../../core/domain.ts'

type Owner = Pick<Context, 'stateOf'> & { person: Person }

export const limitNames = [
  'transferDailyLimit',
  'transferGlobalLimit',
  'debitCardDailyLimit',
  'debitCardGlobalLimit',
] as const
export type Limits = Record<(typeof limitNames)[number], number>

type LimitsRequest = { id: string; createdAt: Date; limits: Limits }
type ExemptionRequest = { exempt: boolean; createdAt: Date }

const firstLimits = ({ transferLimit }: Person): Limits => ({
  transferDailyLimit: transferLimit,
  transferGlobalLimit: 20_000_000,
  debitCardDailyLimit: 3_000_000,
  debitCardGlobalLimit: 12_000_000,
})

/** Somebody new has declared nothing yet. */
const declared: Record<string, [incomes: number, outcomes: number]> = {
  sofia: [2_150_000, 1_400_000],
  carlos: [3_800_000, 2_600_000],
  ana: [1_750_000, 1_500_000],
  gloria: [1_900_000, 1_100_000],
}

export function settingsState({ like }: Person) {
  const [incomes = 0, outcomes = 0] = declared[like] ?? []
  return { incomes, outcomes, limitsRequests: [] as LimitsRequest[], exemptionRequests: [] as ExemptionRequest[] }
}

const secondsSince = (date: Date) => (Date.now() - date.getTime()) / 1000
const DAY = 24 * 60 * 60

/** Who asks for new limits is checked first, then the limits are. A daily one above the total can't be. */
export function statusOf({ createdAt, limits }: LimitsRequest, { limitsRequest, savingsChangeSeconds }: Person) {
  const seconds = secondsSince(createdAt)
  if (limitsRequest === 'WAITING_FOR_VERIFICATION' || seconds < savingsChangeSeconds / 2) {
    return 'WAITING_FOR_VERIFICATION'
  }
  if (limitsRequest === 'IN_PROGRESS' || seconds < savingsChangeSeconds) return 'IN_PROGRESS'
  const isSound =
    limits.transferDailyLimit <= limits.transferGlobalLimit && limits.debitCardDailyLimit <= limits.debitCardGlobalLimit
  if (!isSound) return 'REJECTED'
  return limitsRequest === 'SCHEDULED' && seconds >= DAY ? 'COMPLETED' : limitsRequest
}

/** What holds today. */
export function limitsOf({ person, stateOf }: Owner) {
  const { limitsRequests } = stateOf(settingsState, person)
  return limitsRequests.findLast((request) => statusOf(request, person) === 'COMPLETED')?.limits ?? firstLimits(person)
}

/** Whether the account pays the 4x1000, and what was asked for last. */
export function exemptionOf({ person, stateOf }: Owner) {
  const last = stateOf(settingsState, person).exemptionRequests.at(-1)
  if (!last) return { isExempt: false, state: 'NOT_EXEMPT', effectiveDate: null } as const
  const { exempt, createdAt } = last
  const isPending = secondsSince(createdAt) < person.savingsChangeSeconds
  const settled = exempt ? 'EXEMPT' : 'NOT_EXEMPT'
  const pending = exempt ? 'PENDING_EXEMPTION' : 'PENDING_EXEMPTION_REMOVAL'
  return {
    isExempt: exempt !== isPending,
    state: isPending ? pending : settled,
    effectiveDate: new Date(createdAt.getTime() + person.savingsChangeSeconds * 1000).toISOString(),
  } as const
}
