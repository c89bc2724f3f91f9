/*
 * Checks which incentives are free of interest for a person, and whether that person may pay in
 * instalments at all. Each case describes somebody by role, credit and incentives; answerFor turns
 * this into a state, runs interestFreeOf and shortens the result to strings such as "3 until
 * 2026-03-20". The clock is fixed, because nearly all the cases depend on dates.
 */
import {
  type CupoState,
  type CupoStateReason,
  type IncentivesState,
  initialStates,
  type LendingIncentive,
  type LendingState,
  UserRole,
} from '@kuvo/shared-state'
import { canPayInInstallments, interestFreeOf, type Wish } from './interestFree'
import { buildZeroPercentBenefit } from './zeroPercent'

// All dates below are to be read against this moment: 10 March, 15:00 UTC.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-10T15:00:00Z') }))
afterEach(() => jest.useRealTimers())

const limits = { minEligibleAmount: 50_000, maxEligibleAmount: 1_500_000 }
const promotion = buildZeroPercentBenefit({ ...limits, isEligible: true, type: 'ZERO_PERCENT', installments: 3 })
const ofTheLine: LendingIncentive = { ...promotion, type: 'CUPO', expiresAt: '2026-03-20T15:00:00Z' }
const ofLargerCredit: LendingIncentive = { ...promotion, type: 'ZUVERI', maxInstallment: 12 }

/**
 * Any purchase needs 35.000 here. A balance of 45.000 therefore passes as affordable and still
 * fails the promotion's minimum of 50.000, which separates the two reasons for an empty answer.
 */
const line = (value: CupoState, remainingBalance = 400_000, reason: CupoStateReason | null = null) => ({
  kuvoCupo: { state: { value, reason }, remainingBalance, isPurchaseAffordable: remainingBalance >= 35_000 },
})
const approved = (expirationDate: string, used = false) => ({
  preapproval: { amount: 900_000, expirationDate, used },
})
/**
 * The line is frozen, so whatever is granted in these cases comes from the larger credit.
 */
const offer = (expirationDate: string) => ({
  ...line('FROZEN'),
  eligibilityConfig: { zuveriPreapproval: { amount: 8_000_000, segment: 'A', expirationDate } },
})

interface Somebody {
  role?: UserRole
  lending?: Partial<LendingState>
  incentives?: IncentivesState['incentives']
}

/**
 * Without other wishes somebody is a client with the incentive of the line. An incentive without
 * an end reads "until undefined".
 */
const answerFor = ({ role = 'CLIENT_USER', lending, incentives = [ofTheLine] }: Somebody, wish?: Wish) =>
  interestFreeOf(
    {
      auth: { ...initialStates.auth, isLoggedIn: role !== UserRole.GUEST_USER, role },
      incentives: { incentives, cartIncentives: [] },
      lending: { ...initialStates.lending, ...lending },
    },
    wish,
  ).map(({ maxInstallment, expiresAt }) => `${maxInstallment} until ${expiresAt?.slice(0, 10)}`)

const mine = ['3 until 2026-03-20']
/**
 * An end with a time is over as soon as that time has passed, here by one minute.
 */
const ended = [{ ...ofTheLine, expiresAt: '2026-03-10T14:59:00Z' }]
/**
 * A bare date lasts through its day, so at 15:00 it still counts.
 */
const lastDay = [{ ...ofTheLine, expiresAt: '2026-03-10' }]
const withInterest = [{ ...ofTheLine, interestRate: 0.01 }]
const intro = { role: UserRole.PREAPPROVED_USER, incentives: [promotion] }

// The dates of the two credits work differently. An approved credit that expires on 15 March
// carries the promotion until the 14th, and one that expires today is already over, while the
// offer of a larger credit still holds on its last day.
test.each<[string, Somebody, string[]]>([
  ['a usable line', { lending: line('AVAILABLE') }, mine],
  ['a line that isn’t known yet', {}, []],
  ['a paused line', { lending: line('FROZEN') }, []],
  ['a closed line', { lending: line('CANCELED') }, []],
  ['a line that was switched off', { lending: line('BLOCKED') }, []],
  ['a line with too little left for any purchase', { lending: line('AVAILABLE', 20_000) }, []],
  ['a line with too little left for this', { lending: line('AVAILABLE', 45_000) }, []],
  ['something that ended a minute ago', { lending: line('AVAILABLE'), incentives: ended }, []],
  ['something on its last day', { lending: line('AVAILABLE'), incentives: lastDay }, ['3 until 2026-03-10']],
  ['less interest, but some', { lending: line('AVAILABLE'), incentives: withInterest }, []],
  ['an approved credit', { ...intro, lending: approved('2026-03-15') }, ['3 until 2026-03-14']],
  ['an approved credit that ended', { ...intro, lending: approved('2026-03-10') }, []],
  ['an approved credit that was used', { ...intro, lending: approved('2026-03-15', true) }, []],
  [
    'the offer of a larger credit',
    { lending: offer('2026-03-10'), incentives: [ofLargerCredit] },
    ['12 until 2026-03-10'],
  ],
  ['no such offer', { lending: line('AVAILABLE'), incentives: [ofLargerCredit] }, []],
  ['a newcomer’s promotion', { role: 'LEAD', incentives: [promotion] }, ['3 until undefined']],
  ['a guest’s promotion', { role: 'GUEST_USER', incentives: [promotion] }, ['3 until undefined']],
])('free of interest with %s', (_, somebody, expected) => expect(answerFor(somebody)).toEqual(expected))

// The same newcomer gets this promotion in the table above; only the wish for today takes it away.
test('nobody reads at their home of a promotion for whoever has a credit before they have one', () => {
  const newcomer: Somebody = { role: 'LEAD', incentives: [promotion] }
  expect(answerFor(newcomer, { isForToday: true })).toEqual([])
})

// Both ends are inclusive. The upper one is the balance of 400.000, as it is lower than the
// promotion's own limit of 1.500.000.
test.each<[Wish, number]>([
  [{ amount: 50_000 }, 1],
  [{ amount: 49_999 }, 0],
  [{ amount: 400_000 }, 1],
  [{ amount: 400_001 }, 0],
  [{ kinds: ['CUPO'] }, 1],
  [{ kinds: ['ZUVERI'] }, 0],
])('for the wish %j there are %d', (wish, count) =>
  expect(answerFor({ lending: line('AVAILABLE') }, wish)).toHaveLength(count),
)

// This looks at the credit alone, without incentives. Somebody with no credit yet may still pay in
// instalments, but a line or an approval that can't be used rules it out, unless a larger credit
// is on offer.
test.each<[string, Partial<LendingState>, boolean]>([
  ['a usable line', line('AVAILABLE'), true],
  ['a line with too little left for any purchase', line('AVAILABLE', 20_000), false],
  ['a paused line', line('FROZEN'), false],
  ['a paused line, and the offer of a larger credit', offer('2026-03-10'), true],
  ['no credit yet', {}, true],
  ['an approved credit', approved('2026-03-15'), true],
  ['an approved credit that was used', approved('2026-03-15', true), false],
])('whoever has %s may pay in instalments or not', (_, lending, expected) =>
  expect(canPayInInstallments({ ...initialStates.lending, ...lending })).toBe(expected),
)
