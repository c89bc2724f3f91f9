import { computeAmountError, parseNumericValue, resolveAmountLimits } from './amountRules'

const own = { cashAdvanceLimits: { minAmount: 100_000, maxAmount: 300_000 } }

test.each([
  [true, own, { maxAmount: 5 }, 100_000, 300_000],
  [true, {}, { maxAmount: 700_000 }, 50_000, 700_000],
  [false, own, null, 50_000, 1_000_000],
  [false, {}, { maxAmount: 0 }, 50_000, 0],
])('limits: pilot %s, payload %j, configuration %j', (isPilotEnabled, payload, toggleConfig, minAmount, maxAmount) =>
  expect(resolveAmountLimits({ isPilotEnabled, payload, toggleConfig })).toEqual({ minAmount, maxAmount }),
)

test.each([
  ['$ 1.250.000', 1_250_000],
  ['10,5', 105],
  ['pesos', 0],
  ['', 0],
])('"%s" is %d', (text, amount) => expect(parseNumericValue(text)).toBe(amount))

test.each([
  [0, undefined],
  [49_999, 'below-min'],
  [50_000, undefined],
  [1_000_000, undefined],
  [1_000_001, 'above-max'],
])('%d pesos: %s', (numericValue, error) =>
  expect(computeAmountError({ numericValue, minAmount: 50_000, maxAmount: 1_000_000 })).toBe(error),
)

test('without a maximum nothing is too much', () =>
  expect(computeAmountError({ numericValue: 9_000_000, minAmount: 50_000, maxAmount: 0 })).toBeUndefined())
