import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { type LendingIncentive, type MarketplaceOffer, mockStore, type UserRole } from '@kuvo/shared-state'
import { renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { useElevateBenefits } from './useElevateBenefits'
import { usePromoBadge } from './usePromoBadge'
import { usePromoEligibility } from './usePromoEligibility'
import { buildZeroPercentBenefit } from './zeroPercent'

type Offer = NonNullable<MarketplaceOffer['zeroPercentOffer']>
const offer: Offer = {
  isEligible: true,
  eligibilityPath: null,
  minEligibleAmount: 100_000,
  maxEligibleAmount: 2_000_000,
  installments: 3,
}
const refused = { ...offer, isEligible: false }
const limits = { ...offer, isEligible: true, type: 'ZERO_PERCENT' } as const

const incentive = (type: LendingIncentive['type'], maxInstallment = 6, isElevate = false): LendingIncentive => ({
  ...buildZeroPercentBenefit(limits),
  type,
  maxInstallment,
  isElevate,
})

type Somebody = { role?: UserRole; offer?: Offer; incentives?: LendingIncentive[]; flags?: string }

/** In `flags`, p stands for the promotion, c for clients in it, e for the premium look. */
function as<Result>({ role, offer, incentives = [], flags = 'p' }: Somebody, hook: () => Result) {
  ToggleAccessorFactory('STORAGE', {
    ENABLE_PROSPECTS_GUESTS_ZERO_PERCENT_OPERATION: flags.includes('p') ? 'on' : 'off',
    ENABLE_USER_LOGGED_3X0_6X0_ZUVERI_OPERATION: flags.includes('c') ? 'on' : 'off',
    ELEVATE_UX_BENEFITS_ENABLED_RELEASE: flags.includes('e') ? 'on' : 'off',
  })
  const auth = { role, marketplaceOffer: { zeroPercentOffer: offer ?? null, incentives: [] } }
  const store = mockStore({ auth, incentives: { incentives } })
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  return renderHook(hook, { wrapper }).then(({ result }) => result.current)
}

type Purchase = Parameters<typeof usePromoEligibility>[0]
const intro = (maxInstallment: number) => ({ incentives: [incentive('INTRO', maxInstallment)] })

test.each<[string, Somebody, Purchase, boolean]>([
  ['guest without an amount', { offer }, {}, true],
  ['guest without an offer', {}, { skuAmount: 9e9 }, true],
  ['guest at the lower limit', { offer }, { skuAmount: 100_000 }, true],
  ['guest below it', { offer }, { skuAmount: 99_999 }, false],
  ['guest at the upper limit', { offer }, { skuAmount: 2_000_000 }, true],
  ['guest above it', { offer }, { skuAmount: 2_000_001 }, false],
  ['guest without an upper limit', { offer: { ...offer, maxEligibleAmount: null } }, { skuAmount: 9e9 }, true],
  ['guest while the promotion is off', { offer, flags: 'c' }, {}, false],
  ['pre-approved, offer refused', { role: 'PREAPPROVED_USER', offer: refused }, {}, false],
  ['lead, offer refused', { role: 'LEAD', offer: refused }, {}, true],
  ['client with 6 instalments at 0 %', { role: 'CLIENT_USER', offer, flags: 'pc' }, intro(6), true],
  ['client with 12 instalments', { role: 'CLIENT_USER', offer, flags: 'pc' }, intro(12), false],
  ['client with their own', { role: 'CLIENT_USER', offer, flags: 'pc' }, { incentives: [incentive('CUPO')] }, false],
  ['client, offer refused', { role: 'CLIENT_USER', offer: refused, flags: 'pc' }, intro(6), false],
  ['client outside the promotion', { role: 'CLIENT_USER', flags: 'p' }, intro(6), true],
])('may pay at 0 %%: %s', async (_, person, purchase, expected) => {
  const { isZeroPercentEligible } = await as(person, () => usePromoEligibility(purchase))
  expect(isZeroPercentEligible).toBe(expected)
})

test('the promotion takes the place of no incentives but a client’s', async () => {
  const own = [incentive('INTRO')]
  const chosen = (person: Somebody) =>
    as(person, () =>
      usePromoEligibility({ incentives: own }).incentivesToSet.map(({ maxInstallment }) => maxInstallment),
    )
  expect(await chosen({ offer })).toEqual([3])
  expect(await chosen({})).toEqual([])
  expect(await chosen({ role: 'CLIENT_USER', offer, flags: 'pc' })).toEqual([6])
  expect(await chosen({ role: 'PREAPPROVED_USER', offer: refused })).toEqual([6])
})

const client = { role: 'CLIENT_USER', flags: '' } as const
test.each<[string, Somebody, Parameters<typeof usePromoBadge>[0], string | false]>([
  ['guest', { offer }, { incentives: [] }, '3x0'],
  ['guest with 6 instalments', { offer: { ...offer, installments: 6 } }, { incentives: [] }, '6x0'],
  ['guest while the promotion is off', { offer, flags: '' }, { incentives: [incentive('CUPO')] }, false],
  ['client with 3 instalments', client, { incentives: [incentive('CUPO', 3)] }, '3x0'],
  ['client with 6 instalments', client, { incentives: [incentive('CUPO', 6)] }, '6x0'],
  ['client with the larger credit alone', client, { incentives: [incentive('ZUVERI', 3)] }, false],
  ['balance below the price', { offer }, { incentives: [], skuAmount: 500_000, remainingBalance: 400_000 }, false],
  ['balance of just the price', { offer }, { incentives: [], skuAmount: 500_000, remainingBalance: 500_000 }, '3x0'],
  ['pre-approved, promotion off', { role: 'PREAPPROVED_USER', flags: '' }, { incentives: [incentive('CUPO')] }, false],
])('badge: %s', async (_, person, purchase, expected) => {
  const { shouldShowBadge, badgeVariant } = await as(person, () => usePromoBadge(purchase))
  expect(shouldShowBadge && badgeVariant).toBe(expected)
})

test.each([
  [incentive('ELEVATE', 6, true), 'e', true],
  [incentive('ELEVATE', 6, false), 'e', false],
  [incentive('CUPO', 6, true), 'e', false],
  [incentive('ELEVATE', 6, true), '', false],
])('premium look %#', async (own, flags, expected) => {
  const { shouldShowElevate } = await as({ incentives: [own], flags }, useElevateBenefits)
  expect(shouldShowElevate).toBe(expected)
})
