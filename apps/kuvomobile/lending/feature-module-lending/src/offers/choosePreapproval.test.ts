import { choosePreapproval } from './choosePreapproval'

const DAY = 24 * 60 * 60_000
const day = (days: number) => new Date(Date.now() + days * DAY).toISOString().slice(0, 10)

test.each([
  [false, day(1), 'Available'],
  [false, undefined, 'Available'],
  [false, '', 'Available'],
  [true, day(1), undefined],
  [undefined, undefined, undefined],
  [true, day(-1), 'Expired'],
  // A date ends as it begins in UTC: on the evening before in Colombia.
  [false, day(0), 'Expired'],
])('used: %s, until %s: %s', (used, expirationDate, choice) =>
  expect(choosePreapproval({ used, expirationDate })).toBe(choice),
)
