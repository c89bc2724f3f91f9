/*
 * Checks the result for each kind of prize; a missing amount counts as 0, and pesos need the
 * non-breaking space.
 */
import { getSpinningWheelDiscount } from './getSpinningWheelDiscount'

test.each([
  [{ type: 'percentage_discount', percentageDiscount: 0.25 }, '25%'],
  [{ type: 'percentage_discount' }, '0%'],
  [{ type: 'fixed_discount', fixedDiscount: 50_000 }, '$\u00a050.000'],
  [{ type: 'credit_line_increase', fixedDiscount: 7 }, 7],
  [{ type: 'credit_line_increase' }, 0],
])('the prize %p reads %p', (prize, text) => {
  expect(getSpinningWheelDiscount(prize)).toBe(text)
})
