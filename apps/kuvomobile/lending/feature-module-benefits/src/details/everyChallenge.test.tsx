import { renderScreen } from '@kuvo/render-screen'
import { screen } from '@testing-library/react-native'
import type { MappedChallenge } from '../aggregation/items'
import { splitLuckyTransactionVariants } from '../aggregation/luckyTransactions'
import { mapChallengeToBenefitData } from '../aggregation/mapping'
import type { ClientChallenge } from '../data/documents'
import { ZelvoDetail } from '../zelvo/ZelvoDetail'
import { BenefitDetails } from './BenefitDetailsScreen'

// Drawings hold no words, and would take most of the time of these hundreds of pages.
jest.mock('react-native-svg', () => new Proxy({ __esModule: true }, { get: () => () => null }))

const types = [
  'CREDIT_LINE_INCREASE',
  'KEEP_CREDIT_LINE',
  'CREDIT_POLICY',
  'FIXED_DISCOUNT',
  'PERCENTAGE_DISCOUNT',
  'DYNAMIC_DISCOUNT',
]
const statuses = [
  'ELIGIBLE',
  'IN_PROGRESS',
  'ACCOMPLISHED',
  'EXPIRED',
  'BLOCKED',
  'GRANTING_USER_ACTION_REQUIRED',
  'GRANTING_USER_LUCK_REQUIRED',
]
const benefitStatuses = ['BLOCKED', 'GRANTED', 'REDEEMED', 'EXPIRED']
const goals = ['TRANSACTIONS', 'GMV', 'PAY_IN_APP', undefined]
const allies = [{ name: 'Casa Guadua' }]
const modes = ['CLIENT_FIRST', 'KEEP_BENEFIT', 'KEEP_BENEFIT_LOST_ONCE']

/** Each benefit in each state; what matters less takes turns beside them. */
const challengesOf = (strategy: string): MappedChallenge[] =>
  types
    .flatMap((type) =>
      statuses.flatMap((status) => benefitStatuses.map((benefitStatus) => [type, status, benefitStatus])),
    )
    .flatMap(([type, status, benefitStatus], index) => {
      const goal = goals[index % 4]
      const isBoosted = index % 3 > 0
      const challenge = {
        id: `reto-${index}`,
        status,
        challengeMode: modes[index % 5],
        expiresAt: index % 7 ? '2027-01-10' : null,
        benefitGrantingStrategy: { type: strategy },
        challengeAccomplishBenefits: [
          {
            id: 'a',
            status: benefitStatus,
            expiresAt: index % 2 ? '2027-01-31' : null,
            benefit: {
              id: 'b',
              type,
              terms: index % 5 ? [3, 6] : [],
              creditLineUpgrade: isBoosted ? 5_500_000 : null,
              creditLineDowngrade: index % 3 > 1 ? 4_000_000 : null,
              percentageDiscountV2: { costSharing: { allyCostSharing: index % 2 ? 60 : 0 } },
              dynamicDiscount: { value: null, calculationPercentage: 12.5 },
            },
          },
        ],
        goalsProgress: goal
          ? [{ type: goal, transactionsProgress: 1, transactionsTarget: 2, conditions: index % 3 ? null : { allies } }]
          : [],
      }
      return splitLuckyTransactionVariants(mapChallengeToBenefitData(challenge as unknown as ClientChallenge))
    })

const saidOfTexts = ({ mock }: jest.SpyInstance) =>
  mock.calls.filter(([text]) => String(text).startsWith('No text for'))

const keyOrGap = /benefits\.|descriptions\.|headlines\.|\{\{|undefined|NaN| $| {2}/

test.each(['DIRECT', 'SPINNING_WHEEL', 'CHOICE', 'LUCKY_TRANSACTION'])(
  'every page of %s speaks Spanish, and nobody reads a key',
  async (strategy) => {
    const missing = jest.spyOn(console, 'error').mockImplementation()
    const challenges = challengesOf(strategy)
    expect(challenges.length).toBeGreaterThan(100)
    await renderScreen(() => challenges.map((challenge) => <BenefitDetails key={challenge.id} challenge={challenge} />))
    expect(saidOfTexts(missing)).toEqual([])
    expect(screen.queryAllByText(keyOrGap)).toEqual([])
  },
)

test('neither does anybody in the promotion', async () => {
  const missing = jest.spyOn(console, 'error').mockImplementation()
  const pages = ['ELIGIBLE', 'GRANTED', 'REDEEMED', ''].map((benefitStatus) => (
    <ZelvoDetail key={benefitStatus} zelvo={{ benefitStatus } as never} handleClose={() => {}} />
  ))
  await renderScreen(() => pages)
  expect(saidOfTexts(missing)).toEqual([])
  expect(screen.queryAllByText(keyOrGap)).toEqual([])
})
