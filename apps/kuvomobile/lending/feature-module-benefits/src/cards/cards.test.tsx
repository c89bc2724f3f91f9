/*
 * Draws the cards of the home and of the profile from made-up challenges and checks their words,
 * icons and navigation. Each case lays its changes over the base that challengeWith supplies. The
 * last test draws no card: it asks useCardTexts for the words of a whole grid of challenges. All
 * cards share one screen object, so a card is unmounted before the next one is opened.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { openLending } from '@kuvo/open-lending'
import { Place } from '@kuvo/render-screen'
import { fireEvent, screen } from '@testing-library/react-native'
import type { MappedChallenge } from '../aggregation/items'
import { splitLuckyTransactionVariants } from '../aggregation/luckyTransactions'
import { BenefitCard as ProfileCard } from '../profile/BenefitCard'
import { challengeWith, goalWith } from '../testing'
import {
  BenefitDefinitionType,
  BenefitGrantingStrategyType,
  BenefitStatus,
  ChallengeStatus,
} from '../vocabulary/benefitEnums'
import { BenefitCard } from './home/BenefitCard'
import { useCardTexts } from './useCardTexts'

/**
 * A day has 86,400,000 milliseconds. Counting from now keeps the cases valid on any day, and
 * soon(0) is this moment, which the card calls today.
 */
const soon = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString()
/**
 * The pattern needs one character, so empty texts are left out. Children are joined because a text
 * with inserted values may consist of several pieces.
 */
const textsOf = () => screen.getAllByText(/./).map(({ children }) => children.join(''))

const wheel = { benefitGrantingStrategyType: 'SPINNING_WHEEL', type: 'percentage_discount', percentageDiscount: 0.15 }
const lucky = { benefitGrantingStrategyType: 'LUCKY_TRANSACTION', type: 'dynamic_discount' }
const shop = { name: 'Casa Guadua', slug: 'casa-guadua', url: '', logo: '' }
const won = { status: 'accomplished', benefitStatus: 'granted' }

// The first list is looked for on the home, less what the second also names, and the second in the
// profile. Neither has to be complete: other texts may stand beside them, in any order.
test.each<[string, Partial<MappedChallenge>, string[], string[]]>([
  ['a larger credit line', {}, ['Sube tu cupo a $\u00a05.500.000'], ['Ver más']],
  [
    'a larger credit line with more instalments',
    { terms: [3, 6] },
    ['Sube tu cupo a $\u00a05.500.000 y paga hasta en 6 cuotas'],
    ['Haz 2 compras con tu cupo', '1 de 2 compras'],
  ],
  [
    'a larger credit line for purchases in one store',
    { allyData: shop },
    ['Sube tu cupo a $\u00a05.500.000'],
    ['Haz 2 compras en Casa Guadua'],
  ],
  [
    'a wheel to earn',
    { ...wheel, allyData: shop },
    ['Gana 15% en Casa Guadua', '1 de 2 compras'],
    ['Cumple tu reto y gira la rueda'],
  ],
  [
    'a wheel to spin',
    { ...wheel, status: 'granting_user_action_required' },
    ['Tu rueda está lista para\u00a0girar', 'Girar'],
    ['Ver más'],
  ],
  [
    'a discount that ends soon',
    { ...wheel, ...won, allyData: shop, benefitExpiresAt: soon(3) },
    ['15% en Casa Guadua', 'Úsalo en Casa Guadua', 'Te quedan 3 días'],
    ['Ver más'],
  ],
  ['a discount of today', { ...wheel, ...won, benefitExpiresAt: soon(0) }, ['Vence hoy'], ['Ver más']],
  [
    'a lucky purchase',
    { ...lucky, creditLineUpgrade: undefined, winningTransactionInterval: 25 },
    ['Una de cada 25 compras gana'],
    ['Ver cómo participar'],
  ],
  [
    'a lucky credit line whose winner isn’t known',
    { ...lucky, status: 'granting_user_luck_required' },
    ['Tu cupo subió a $\u00a05.500.000'],
    ['Ver más'],
  ],
  ['a challenge that is over', { status: 'expired' }, ['Este reto ya terminó'], ['Ver más']],
  [
    'a status that nobody knows',
    { status: 'paused?' },
    ['Sube tu cupo a $\u00a05.500.000', '1 de 2 compras'],
    ['Ver más'],
  ],
])('%s', async (_, changes, onBoth, inProfile) => {
  const challenge = challengeWith(changes)
  await openLending(() => <BenefitCard challenge={challenge} />, {})
  const onHome = textsOf()
  expect(onHome).toEqual(expect.arrayContaining(onBoth.filter((text) => !inProfile.includes(text))))
  // These are the words of the profile's footer, which no card of the home draws.
  expect(onHome).not.toContain('Ver más')
  // Otherwise textsOf would find the words of the home's card as well.
  await screen.unmount()
  await openLending(() => <ProfileCard challenge={challenge} />, {})
  expect(textsOf()).toEqual(expect.arrayContaining(inProfile))
})

test.each(['DIRECT', 'SPINNING_WHEEL', 'CHOICE', 'LUCKY_TRANSACTION'])(
  'nobody is congratulated on a prize that ran out: %s',
  async (benefitGrantingStrategyType) => {
    // The order matters: benefitStatus comes after won and replaces its 'granted'. The challenge
    // stays accomplished, and that status alone would give a winner's card.
    const challenge = challengeWith({ benefitGrantingStrategyType, ...won, benefitStatus: 'expired' })
    for (const Card of [BenefitCard, ProfileCard]) {
      await openLending(() => <Card challenge={challenge} />, {})
      expect(screen.getByText('Este premio ya no se puede usar')).toBeOnTheScreen()
      // The query returns null for a missing icon, where getByTestId would throw.
      expect(screen.queryByTestId('icon-trophy')).toBeNull()
      await screen.unmount()
    }
  },
)

test.each(['expired', 'blocked'])(
  'of a lucky purchase that is %s, each card says what it was about',
  async (status) => {
    // One challenge becomes two cards, and the names rely on their order: the discount first, the
    // credit line second.
    const [discount, credit] = splitLuckyTransactionVariants([challengeWith({ ...lucky, status })])
    for (const [challenge, caption] of [
      [discount, 'Compra y gana'],
      [credit, 'Más cupo'],
    ] as const) {
      for (const Card of [BenefitCard, ProfileCard]) {
        // If the split gave fewer than two cards, nothing would be drawn here, and the search for
        // the caption would fail.
        await openLending(() => challenge && <Card challenge={challenge} />, {})
        expect(screen.getByText(caption)).toBeOnTheScreen()
        await screen.unmount()
      }
    }
  },
)

test('a card of the home leads to its challenge, and says so once', async () => {
  const select = jest.spyOn(ampli, 'selectChallengeDetail')
  const Card = () => <BenefitCard challenge={challengeWith()} />
  // The details route has to exist, so that the press has somewhere to lead and place() can report
  // its name and params.
  const others = { FEATURE_MODULE_LENDING_BENEFITS_DETAILS: Place }
  const { place } = await openLending(Card, {}, {}, others)
  // getByRole throws on none and on several, so this also checks that the card offers a single
  // button.
  await fireEvent.press(screen.getByRole('button'))
  expect(place()).toMatchObject({
    name: 'FEATURE_MODULE_LENDING_BENEFITS_DETAILS',
    params: { challenge: { id: 'reto-1' }, type: 'credit_line_increase' },
  })
  // The full list of calls is compared, so a second event for the same press would fail.
  expect(select.mock.calls).toEqual([
    [{ screenName: 'FEATURE_JOURNEY_AUTHENTICATED_HOME', challengeId: 'reto-1', status: 'in_progress' }],
  ])
})

test('every combination of what the server may say has words', async () => {
  // An empty type is tried too, so that the words don't depend on a known one.
  const types = [...Object.values(BenefitDefinitionType), 'keep_benefit_lost_once', ''].map((type) =>
    type.toLowerCase(),
  )
  const combinations = Object.values(BenefitGrantingStrategyType).flatMap((benefitGrantingStrategyType) =>
    Object.values(ChallengeStatus).flatMap((status) =>
      Object.values(BenefitStatus).flatMap((benefitStatus) =>
        types.map((type, index) => {
          // The goals change with the type and don't multiply the grid by four: index 0 has no
          // goal, 1 has TRANSACTIONS, 2 GMV, 3 PAY_IN_APP, and 4 has none again.
          const goalsProgress = [
            [],
            ...(['TRANSACTIONS', 'GMV', 'PAY_IN_APP'] as const).map((goal) => [goalWith(goal)]),
          ][index % 4]
          return challengeWith({ benefitGrantingStrategyType, status, benefitStatus, type, goalsProgress })
        }),
      ),
    ),
  )
  const keys = ['caption', 'title', 'progress', 'date', 'view-more', 'invitation-text', 'bottom-message', 'action']
  // Many combinations share their words; the set keeps each text once.
  const said = new Set<string>()
  await openLending(() => {
    // The list is the same at each drawing.
    for (const challenge of combinations) {
      const translate = useCardTexts(challenge)
      for (const key of keys) {
        said.add(translate(key, { date: '31 ene 2099' }))
        said.add(translate(key, { date: '', context: 'undated' }))
      }
    }
    return null
  }, {})
  // Catches an unfilled placeholder, what looks like a raw key, 'undefined', an empty text and a
  // space at the end, such as a missing value leaves. Comparing with an empty list makes a failure
  // show the texts at fault.
  expect([...said].filter((text) => /\{\{|benefits\.|undefined|^$| $/.test(text))).toEqual([])
})
