import { extractBenefitTag } from './benefitTags'
import { formatDiscount, getPurchaseCardValues } from './discounts'
import { calculateInstallments } from './installments'

test.each([
  [0, [611_262, 308_472, 207_554]],
  [0.06, [647_262, 326_472, 219_554]],
])('instalments with a guarantee of %d', (guarantee, expected) => {
  const rows = calculateInstallments(600_000, 0.25, guarantee, 3)
  expect(rows.map(({ monthlyAmount }) => monthlyAmount)).toEqual(expected)
})

test('instalments without interest, and without any', () => {
  expect(calculateInstallments(1_000_000, 0, 0, 3)[2]).toEqual({
    tenure: 3,
    monthlyAmount: 333_333,
    totalCost: 999_999,
    interestAndGuarantee: -1,
  })
  expect(calculateInstallments(1_000_000, 0, 0, 0)).toEqual([])
})

const plain = (text: string | null) => text?.replace(/\s/g, ' ') ?? null

test.each([
  [{ key: 'gap', templateValues: { amount: { type: 'money', value: '10000' } } }, 'Ahorra $ 10.000'],
  ['gap', null],
  [{ key: 'gap', templateValues: {} }, null],
  ['plain', 'Sin interés'],
  ['toString', null],
  [undefined, null],
])('the tag %o reads %s', (name, label) => {
  const tags = { gap: { label: 'Ahorra {amount}' }, plain: { label: 'Sin interés' } }
  expect(plain(extractBenefitTag(tags, name).label)).toBe(label)
})

test.each([
  ['CREDIT_POLICY', 10, '10% off'],
  ['FIXED', 5000, '-$ 5.000'],
  ['FIXED', 0, '-$ 0'],
  ['FIXED', undefined, ''],
  ['', 5, ''],
])('a discount of %s %s reads "%s"', (type, amount, text) =>
  expect(plain(formatDiscount(type, amount, { percentageSuffix: '% off' }))).toBe(text),
)

test('a discount that names no earlier price shows one price', () => {
  const { price, priceWithoutDiscount } = getPurchaseCardValues({ type: 'FIXED', discountAmount: 5 }, 100)
  expect(priceWithoutDiscount).toBe(price)
})
