import { customFormatterAmount, formatCurrency, formatToNumber, getDetailedCurrency } from '.'

test.each<[Parameters<typeof formatCurrency>, string]>([
  [[1_250_000], '$\u00a01.250.000'],
  [[999], '$\u00a0999'],
  [[0], '$\u00a00'],
  [[1234.5], '$\u00a01.235'],
  [[1234.5, 2], '$\u00a01.234,50'],
  [[100, 2], '$\u00a0100,00'],
  [[-50_000], '-$\u00a050.000'],
  [[-0.4], '$\u00a00'],
  [[100_000, 0, ''], '100.000'],
  [[''], ''],
  [[Number.NaN], ''],
])('%j reads "%s"', (amount, expected) => {
  expect(formatCurrency(...amount)).toBe(expected)
})

test.each([
  [100_000, { default: '$\u00a0100.000', full: '$\u00a0100.000', integer: '100.000', decimals: '' }],
  ['1234.05', { default: '$\u00a01.234', full: '$\u00a01.234,05', integer: '1.234', decimals: '05' }],
  [undefined, { default: '', full: '', integer: '', decimals: '' }],
])('%s in detail', (amount, formatted) => {
  expect(getDetailedCurrency(amount)).toEqual({ formatted })
})

test.each([
  ['$\u00a0100.000', 100_000, '100.000'],
  ['0012', 12, '12'],
  ['0', 0, ''],
  ['', 0, ''],
])('a field with "%s" holds %s and shows "%s"', (text, number, shown) => {
  expect(formatToNumber(text)).toBe(number)
  expect(customFormatterAmount(text)).toBe(shown)
})

test.each([
  ['1234.5', '1.234'],
  ['120350.42', '120.350'],
  ['1234.567', '1.234'],
  ['0.5', ''],
  ['1.234.567', '1.234.567'],
])('of the number %s a field shows "%s", without its cents', (text, shown) => {
  expect(customFormatterAmount(text)).toBe(shown)
})
