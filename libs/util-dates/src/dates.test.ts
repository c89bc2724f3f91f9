/*
 * Pins down the date helpers with tables of examples, mostly around the hours when Colombia and
 * UTC are on different days. Tests that depend on today set the clock with `now` first, and
 * `afterEach` gives the real one back, so no test inherits another's time.
 */
import {
  type DateFormats,
  dateIsExpiring,
  daysRemaining,
  formatSecondsToTimer,
  formattedDate,
  getFormattedDate,
  getFormattedHour,
  getGreeting,
  getNextMonthDate,
  isAtLeast18YearsOld,
  isDateInFuture,
  isValidDate,
  TIME_UNIT,
  timeToMilliseconds,
} from '.'

const now = (time: string) => jest.useFakeTimers({ now: new Date(time), doNotFake: ['performance'] })
afterEach(() => jest.useRealTimers())

test.each([
  [5, TIME_UNIT.minute, 300_000],
  [0.05, TIME_UNIT.second, 50],
  [24, TIME_UNIT.hour, 86_400_000],
])('%s × %s is %s ms', (amount, unit, expected) => {
  expect(timeToMilliseconds(amount, unit)).toBe(expected)
})

// Part seconds are cut off, not rounded, so 59.9 doesn't reach 01:00. There are no hours: 6000
// seconds are 100 minutes.
test.each([
  [-1, '00:00'],
  [59.9, '00:59'],
  [61, '01:01'],
  [6000, '100:00'],
])('%s seconds read %s', (seconds, expected) => {
  expect(formatSecondsToTimer(seconds)).toBe(expected)
})

// Both sides of each boundary: 12:00 and 19:00 already belong to the next greeting.
test.each([
  ['11:59', 'Buenos días'],
  ['12:00', 'Buenas tardes'],
  ['18:59', 'Buenas tardes'],
  ['19:00', 'Buenas noches'],
  ['00:00', 'Buenos días'],
])('at %s in Colombia the greeting is %s', (time, greeting) => {
  now(`2024-05-17T${time}:00-05:00`)
  expect(getGreeting()).toBe(greeting)
})

// Midnight in UTC stands for a bare day and stays 1 January, while 04:59 UTC is a moment, 23:59 of
// the day before in Colombia. '2024-13-40' has the shape of a day but is none, so it reads as
// empty.
test.each<[string, keyof typeof DateFormats | undefined, string]>([
  ['2024-05-17', 'LARGE_DATE_WITH_YEAR', '17 de mayo de 2024'],
  ['2024-01-01T00:00:00.000Z', 'SHORT_DATE', '01/01/2024'],
  ['2024-05-18T04:59:00Z', 'LARGE_DATE_WITHOUT_YEAR', '17 de mayo'],
  ['2024-05-17T15:05:00-05:00', 'LARGE_DATE_WITH_TIME', '17 de mayo de 2024, 3:05 p. m.'],
  ['2024-05-17T15:05:00', 'LARGE_DATE_WITH_TIME', '17 de mayo de 2024, 3:05 p. m.'],
  ['2024-05-17 23:30', 'SHORT_DATE', '17/05/2024'],
  ['Fri, 17 May 2024 05:00:00 GMT', 'LAST_LOGIN_FORMAT', '17 may 2024, 12:00 a. m.'],
  ['2024-09-05', undefined, '5 sep 2024'],
  ['2024-05-18T04:59:00Z', 'WEEKDAY_AND_DAY', 'viernes 17 de mayo'],
  ['', 'LARGE_DATE', ''],
  ['pronto', 'LARGE_DATE', ''],
  ['2024-13-40', undefined, ''],
])('%s as %s reads "%s"', (date, format, expected) => {
  expect(getFormattedDate(date, format)).toBe(expected)
})

// Less than 12 calendar months away in either direction goes without the year: January 2026 is 11
// back, December 2025 is 12 back and gets it.
test.each([
  ['2027-02-13', '13 de febrero'],
  ['2026-01-31', '31 de enero'],
  ['2027-12-13', '13 de diciembre de 2027'],
  ['2029-02-13', '13 de febrero de 2029'],
  ['2025-12-01', '1 de diciembre de 2025'],
  ['', ''],
])('from December 2026, %s reads "%s"', (date, expected) => {
  now('2026-12-24T12:00:00-05:00')
  expect(getFormattedDate(date, 'DAY_WITH_FAR_YEAR')).toBe(expected)
})

// 17:00 UTC is noon in Colombia, and 05:30 UTC is half past midnight.
test('tells noon and midnight apart', () => {
  expect([
    getFormattedHour('2024-05-17T17:00:00Z'),
    getFormattedHour('2024-05-17T05:30:00Z'),
    getFormattedHour(''),
  ]).toEqual(['12:00 p. m.', '12:30 a. m.', ''])
})

// Only the first three numbers of the text count, so separators and the time after them make no
// difference.
test('writes a date with the caller’s month names', () => {
  const names = (key: string) => `<${key}>`
  expect(formattedDate(names, '2024/5/17T10:00')).toBe('17 <may> 2024')
  expect(formattedDate(names, '2024-01-05', true)).toBe('5 <january>')
  expect([formattedDate(names, ''), formattedDate(names, undefined), formattedDate(names, 'mañana')]).toEqual([
    '',
    '',
    '',
  ])
})

// 29 February 2023 would roll over into March, which is how it is found out; a year needs four
// digits.
test.each([
  ['29', '02', '2024', true],
  ['29', '2', '2023', false],
  ['31', '04', '2020', false],
  ['0', '1', '2020', false],
  ['1', '13', '2020', false],
  ['1', '1', '20', false],
  ['', '', '', false],
])('%s/%s/%s exists: %s', (day, month, year, expected) => {
  expect(isValidDate({ day, month, year })).toBe(expected)
})

test('comes of age on the birthday, by Colombian time', () => {
  // In Colombia it is still 23:30 on 16 May, so whoever was born on the 17th has half an hour to
  // wait.
  now('2024-05-17T04:30:00Z')
  expect(isAtLeast18YearsOld({ day: '16', month: '05', year: '2006' })).toBe(true)
  expect(isAtLeast18YearsOld({ day: '17', month: '05', year: '2006' })).toBe(false)
  expect(isAtLeast18YearsOld({ day: '1', month: '12', year: '2005' })).toBe(true)
  expect(isAtLeast18YearsOld({ day: '', month: '', year: '' })).toBe(false)
})

// It is 22:00 on the 17th in Colombia though already the 18th in UTC. Day 0 and the limit of 5
// itself both count as expiring; a day that has passed doesn't.
test.each([
  ['2024-05-17', 0, true],
  ['2024-05-22', 5, true],
  ['2024-05-23', 6, false],
  ['2024-05-16', undefined, false],
  ['', undefined, false],
])('on 17 May late in the evening, %s is %s days away', (date, days, expiring) => {
  now('2024-05-18T03:00:00Z')
  expect(daysRemaining(date)).toBe(days)
  expect(dateIsExpiring(date, 5)).toBe(expiring)
})

test('a time without a zone is ahead until it has come in Colombia', () => {
  now('2024-05-17T15:00:00-05:00')
  expect([isDateInFuture('2024-05-17T15:01:00'), isDateInFuture('2024-05-17T14:59:00')]).toEqual([true, false])
})

// Month 12 rolls over into January, and 31 January leads to 1 February without skipping a month. A
// text that is no date is never ahead.
test('finds the first of the next month and what lies ahead', () => {
  expect(getNextMonthDate(new Date(2024, 11, 15))).toEqual(new Date(2025, 0, 1))
  expect(getNextMonthDate(new Date(2024, 0, 31))).toEqual(new Date(2024, 1, 1))
  expect([isDateInFuture('pronto'), isDateInFuture(Date.now() + 1000), isDateInFuture(Date.now() - 1)]).toEqual([
    false,
    true,
    false,
  ])
})
