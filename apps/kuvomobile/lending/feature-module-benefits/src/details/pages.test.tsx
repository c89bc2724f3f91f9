/*
 * Renders the whole page of a benefit for several kinds of challenge and checks which Spanish
 * texts stand on it and which must be absent. Each row lays its changes over the challenge that
 * the testing helper builds, and the shared body opens the page and looks for the texts. A
 * separate test at the end pushes the Zelvo details onto a running navigation instead of rendering
 * a page directly.
 */
import { openLending } from '@kuvo/open-lending'
import { Place } from '@kuvo/render-screen'
import { act, screen } from '@testing-library/react-native'
import type { MappedChallenge } from '../aggregation/items'
import type { AccomplishBenefit } from '../data/documents'
import { challengeWith } from '../testing'
import { ZelvoDetailsScreen } from '../zelvo/ZelvoDetailsScreen'
import { BenefitDetails } from './BenefitDetailsScreen'

const lucky = { benefitGrantingStrategyType: 'LUCKY_TRANSACTION', type: 'dynamic_discount' }
const shop = { name: 'Casa Guadua', slug: 'casa-guadua', url: '', logo: '' }
/**
 * The rows below read these numbers back as words: 0.15 as "15%" and 150_000 as "$ 150.000".
 */
const discount = { type: 'percentage_discount', percentageDiscount: 0.15, maxBenefitAmount: 150_000, allyData: shop }
/**
 * A pattern may match inside a longer text, while the plain strings in the rows must equal a whole
 * one. The same pattern is expected in one row and forbidden in others.
 */
const chance = /compra con tu cupo puede ganar|compras gana/

test.each<[string, object, (string | RegExp)[], (string | RegExp)[]]>([
  [
    'a lucky purchase with more credit, which comes with the goal',
    { ...lucky, winningTransactionInterval: 25 },
    ['Sube tu cupo a $\u00a05.500.000', '1 de 2 compras'],
    [chance],
  ],
  ['a lucky purchase alone', { ...lucky, creditLineUpgrade: undefined }, [chance], ['1 de 2 compras']],
  [
    'a lucky purchase in one store',
    { ...lucky, creditLineUpgrade: undefined, allyData: shop, dynamicDiscount: { calculationPercentage: 10 } },
    ['Tu próxima compra en Casa Guadua puede ganar 10% de descuento', 'Cualquier compra en Casa Guadua puede ganar'],
    [chance],
  ],
  [
    'more credit that was won beside a discount, which has run out',
    { ...lucky, status: 'accomplished', benefitStatus: 'expired', benefitExpiresAt: '2026-01-31T12:00:00Z' },
    ['Tu cupo subió a $\u00a05.500.000', 'No tiene fecha de vencimiento'],
    ['Premio vencido'],
  ],
  [
    'a wheel’s prize that can’t be used yet',
    { ...discount, benefitGrantingStrategyType: 'SPINNING_WHEEL', status: 'accomplished' },
    ['Tu premio está en camino'],
    [/Gira/],
  ],
  [
    'a discount of one store that is still to be won',
    discount,
    ['Gana 15% de descuento en Casa Guadua', 'Compra con tu cupo en Casa Guadua'],
    [],
  ],
  [
    'a discount of one store that was won',
    { ...discount, isAllyFundedDiscount: true, status: 'accomplished', benefitStatus: 'granted' },
    [
      'Tienes 15% de descuento en Casa Guadua',
      'Se resta del valor de tu próxima compra en Casa Guadua',
      'Te ahorras hasta $\u00a0150.000',
    ],
    [],
  ],
  [
    'a benefit that was lost',
    { type: 'keep_benefit_lost_once', benefits: [{ benefit: { type: 'CREDIT_LINE_INCREASE' } }] },
    ['Segunda oportunidad', 'Sube tu cupo a $\u00a05.500.000', '1 de 2 compras'],
    [/fecha límite|términos/],
  ],
])('the page of %s', async (_, changes, says, never) => {
  const challenge = challengeWith(changes as Partial<MappedChallenge> & { benefits?: AccomplishBenefit[] })
  await openLending(() => <BenefitDetails challenge={challenge} />, {})
  // A missing text already throws here. The plural query is used because a text may stand on the
  // page more than once.
  for (const text of says) expect(screen.getAllByText(text)).not.toEqual([])
  // The query gives null for no match and throws for several, so one unwanted text fails the row
  // as surely as two.
  for (const text of never) expect(screen.queryByText(text)).toBeNull()
})

test('whoever used the promotion’s discount finds the way to the next one', async () => {
  // The push below finds its page by name, so ZELVO has to be registered here first.
  const others = { FEATURE_MODULE_MARKETPLACE_MAIN: Place, ZELVO: ZelvoDetailsScreen }
  const { navigation } = await openLending(Place, {}, {}, others)
  const zelvo = { benefitStatus: 'REDEEMED' }
  // Without `act` the expectation could run before the pushed page is drawn.
  await act(async () => navigation.dispatch({ type: 'PUSH', payload: { name: 'ZELVO', params: { zelvo } } }))
  expect(screen.getByText('Dónde comprar')).toBeOnTheScreen()
})
