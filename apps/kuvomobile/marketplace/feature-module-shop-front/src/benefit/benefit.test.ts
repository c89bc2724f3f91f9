import { type BannerBenefit, buildBenefitForBanner } from './buildBenefitForBanner'

const t = (key: string, values: object = {}) =>
  [key, ...Object.values(values).filter((value) => typeof value === 'string')].join(' ')
const campaigns = [{ id: 'b', 'ally-name': 'Casa' }]
const of = (benefit: BannerBenefit['benefit'], known = campaigns) =>
  buildBenefitForBanner({ benefit: benefit && { id: 'b', ...benefit }, formattedExpiresAt: '3 / ene' }, known, t)

test.each([
  [{ formattedPercentageDiscount: '20%', formattedFixedDiscount: '$ 5' }, 'title 20%', 'subtitle.default.no-ally'],
  [{ formattedPercentageDiscount: '', formattedFixedDiscount: '$ 5' }, 'title $ 5', 'subtitle.default.no-ally'],
])('%j is announced as "%s"', (benefit, title, subtitle) => {
  const words = of(benefit)
  expect([words?.title, words?.subtitle.split(' ')[0], words?.termsText]).toEqual([
    title,
    subtitle,
    'terms-text 3 / ene',
  ])
})

test.each([
  [
    { formattedMinOrderValue: '1', formattedMaxOrderValue: '9', allySlugs: ['a', 'b'] },
    'subtitle.min-max.multiple-allies 1 9 Casa',
  ],
  [
    { formattedMinOrderValue: '1', formattedMaxOrderValue: '', allySlugs: ['a'] },
    'subtitle.min-only.single-ally 1  Casa',
  ],
  [{ formattedMinOrderValue: null, formattedMaxOrderValue: '9', allySlugs: null }, 'subtitle.max-only.no-ally  9 Casa'],
])('its limits %j read as "%s"', (benefitConditions, subtitle) =>
  expect(of({ formattedFixedDiscount: '$ 5', benefitConditions })?.subtitle).toBe(subtitle),
)

test.each([
  [{ formattedFixedDiscount: '$ 5' }, []],
  [{}, campaigns],
  [null, campaigns],
])('%#: nothing is announced', (benefit, known) => expect(of(benefit, known)).toBeNull())
