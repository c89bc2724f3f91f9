import { isToShowNpsConsumer } from './useNpsSurvey'

const loans = [{ approvedAmount: 100_000 }]

test.each([
  [loans, 'AVAILABLE', 1, 'UP_TO_DATE', true],
  [loans, 'AVAILABLE', 1, 'COMPLETED', true],
  [loans, 'AVAILABLE', 1, 'PENDING', false],
  [loans, 'AVAILABLE', 0, 'UP_TO_DATE', false],
  [loans, 'FROZEN', 1, 'UP_TO_DATE', false],
  [[{ approvedAmount: 0 }], 'AVAILABLE', 1, 'UP_TO_DATE', false],
  [[], 'AVAILABLE', 1, 'UP_TO_DATE', false],
  [undefined, 'AVAILABLE', 1, undefined, false],
])(
  'of %j with a line that is %s, %d left and %s, asked: %s',
  (loans, value, remainingBalance, paymentStatus, isAsked) => {
    const credit = { loans, kuvoCupo: { state: { value }, remainingBalance }, financialStatus: { paymentStatus } }
    expect(isToShowNpsConsumer(credit as never)).toBe(isAsked)
  },
)
