import { inDays } from '../../core/dates.ts'
import type { Context, Person } from '../../core/domain.ts'
import type { ChallengeSetting } from '../../core/person.ts'
import { lendingState, totalOf } from '../lending/state.ts'
import { allyBySlug } from '../lending/transactions.ts'

type Grant = { benefitId: string; at: number }

/** What was granted, and since when purchases and payments count. */
export const challengesState = () => ({ since: new Date(), grants: new Map<string, Grant>() })

const termsPage = 'https://kuvo.example/terminos/retos'
/** With "late", the challenge shows its grant only after this time. */
const LATE_MS = 60_000

/** A client's challenge as it stands now: their settings, moved on by what they bought and paid since. */
export function challengeOf(setting: ChallengeSetting, index: number, person: Person, context: Context) {
  const { strategy, goal = 'TRANSACTIONS', mode = 'CLIENT_FIRST', store } = setting
  const id = `${person.id}-reto-${index + 1}`
  const { grants, since } = context.stateOf(challengesState, person)
  const known = grants.get(id)
  const grant = known && (person.benefitGrant !== 'late' || Date.now() - known.at > LATE_MS) ? known : undefined

  const done = progressOf(setting, since, person, context)
  const isReached = done.count >= done.target
  const status = grant
    ? 'ACCOMPLISHED'
    : (setting.status ?? (isReached ? reached[strategy] : done.count > 0 ? 'IN_PROGRESS' : 'ELIGIBLE'))
  const isWon = status === 'ACCOMPLISHED'
  const benefitStatus = setting.benefitStatus ?? (isWon ? 'GRANTED' : 'BLOCKED')
  const progress = { count: isWon || status.startsWith('GRANTING') ? done.target : done.count, target: done.target }

  return {
    id,
    clientId: person.id,
    status,
    challengeMode: mode,
    availableSince: inDays(-10),
    nextChallenge: null,
    startedAt: status === 'ELIGIBLE' ? null : inDays(-8),
    expiresAt: status === 'EXPIRED' ? inDays(-2) : inDays(18),
    challenge: {
      id: `reto-${index + 1}`,
      label: 'Reto del mes',
      tag: 'RETO_DEL_MES',
      initiative: 'RETOS',
      tiers: ['MASS'],
    },
    benefitGrantingStrategy: { type: strategy },
    challengeAccomplishBenefits: benefitsOf(setting, person).map((benefit) => ({
      id: `${id}-${benefit.id}`,
      clientChallengeId: id,
      status: !grant || grant.benefitId === benefit.id ? benefitStatus : 'BLOCKED',
      expiresAt: isWon ? inDays(25) : null,
      redeemedDiscountValue: benefitStatus === 'REDEEMED' ? 48_500 : null,
      benefit,
    })),
    goalsProgress: [
      {
        id: `${id}-meta`,
        type: goal,
        status: progress.count >= progress.target ? 'ACCOMPLISHED' : 'IN_PROGRESS',
        transactionsProgress: progress.count,
        transactionsTarget: progress.target,
        gmvProgress: goal === 'GMV' ? progress.count : null,
        gmvTarget: goal === 'GMV' ? progress.target : null,
        conditions: {
          winningTransactionInterval: strategy === 'LUCKY_TRANSACTION' ? 25 : null,
          allies: store ? [allyOf(store, context)] : [],
        },
      },
    ],
  }
}

/** Where a goal leads when it is reached. */
const reached = {
  DIRECT: 'ACCOMPLISHED',
  SPINNING_WHEEL: 'GRANTING_USER_ACTION_REQUIRED',
  CHOICE: 'GRANTING_USER_ACTION_REQUIRED',
  LUCKY_TRANSACTION: 'GRANTING_USER_LUCK_REQUIRED',
} as const

function progressOf({ goal, status }: ChallengeSetting, since: Date, person: Person, { stateOf }: Context) {
  const { loans, payments, purchases } = stateOf(lendingState, person)
  const begun = status === 'IN_PROGRESS' ? 1 : 0
  const bought = [
    ...loans.map(({ amount, originationDate }) => ({ amount, date: originationDate })),
    ...purchases.map(({ amount, date }) => ({ amount, date })),
  ].filter(({ date }) => date > since)
  if (goal === 'GMV')
    return { count: 60_000 * begun + bought.reduce((sum, { amount }) => sum + amount, 0), target: 200_000 }
  if (goal === 'PAY_IN_APP') {
    return { count: payments.filter((payment) => payment.date > since && totalOf(payment) > 0).length, target: 1 }
  }
  return { count: begun + bought.length, target: 2 }
}

const offered = {
  DIRECT: ['CREDIT_LINE_INCREASE'],
  SPINNING_WHEEL: ['PERCENTAGE_DISCOUNT'],
  CHOICE: ['CREDIT_LINE_INCREASE', 'FIXED_DISCOUNT', 'PERCENTAGE_DISCOUNT'],
  LUCKY_TRANSACTION: ['DYNAMIC_DISCOUNT'],
} as const

export const benefitsOf = (
  { strategy, type, boost, terms, isFundedByStore, benefitStatus }: ChallengeSetting,
  person: Person,
) =>
  (type ? [type] : offered[strategy]).map((type) => {
    const costSharing = { kuvoCostSharing: isFundedByStore ? 40 : 100, allyCostSharing: isFundedByStore ? 60 : 0 }
    const isIncrease = type === 'CREDIT_LINE_INCREASE' || Boolean(boost)
    return {
      id: `beneficio-${type.toLowerCase().replaceAll('_', '-')}`,
      description: 'El premio de tu reto',
      tag: 'RETO_DEL_MES',
      type,
      initiative: 'RETOS',
      termsAndConditionsUrl: termsPage,
      terms: terms ?? [],
      maxBenefitAmount: 150_000,
      interestRate: null,
      creditLineUpgrade: isIncrease ? person.creditLine + 500_000 : null,
      creditLineDowngrade: boost === 'keep' ? person.creditLine - 1_000_000 : null,
      minInstallments: 1,
      maxInstallments: 12,
      dynamicDiscount:
        type === 'DYNAMIC_DISCOUNT'
          ? { value: benefitStatus ? 48_500 : null, calculationPercentage: 12.5, costSharing }
          : null,
      percentageDiscount: type === 'PERCENTAGE_DISCOUNT' ? 0.15 : null,
      percentageDiscountV2: type === 'PERCENTAGE_DISCOUNT' ? { value: 0.15, costSharing } : null,
      fixedDiscount: type === 'FIXED_DISCOUNT' ? 50_000 : null,
      fixedDiscountV2: type === 'FIXED_DISCOUNT' ? { value: 50_000, costSharing } : null,
      benefitConditions: {
        supportedChannels: ['MARKETPLACE'],
        tiers: ['MASS'],
        financialProduct: { name: 'CUPO', minAmount: 50_000, maxAmount: 1_500_000 },
      },
    }
  })

function allyOf(slug: string, context: Context) {
  const { name, logo } = allyBySlug(slug, context)
  return { slug, name, logo, url: `https://${slug}.example` }
}
