import { amountAt, percentageOf, snapToStep } from './amounts'

test.each([
  [124_999, 100_000],
  [125_000, 150_000],
  [0, 0],
])('%d becomes %d', (value, snapped) => expect(snapToStep(value)).toBe(snapped))

const range = { minAmount: 50_000, maxAmount: 587_300 }

test.each([
  [-0.2, 50_000],
  [0.5, 300_000],
  [1, 587_300],
  [1.3, 587_300],
])('the place %d stands for %d pesos', (place, amount) => expect(amountAt(place, range)).toBe(amount))

test('whoever may borrow one amount alone sees it, and a full track', () => {
  const one = { minAmount: 80_000, maxAmount: 80_000 }
  expect(amountAt(0.3, one)).toBe(80_000)
  expect(percentageOf(80_000, one)).toBe(100)
})
