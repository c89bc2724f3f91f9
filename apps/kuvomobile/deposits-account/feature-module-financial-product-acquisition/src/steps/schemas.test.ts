import { safeParse } from 'valibot'
import { economicInformationSchema } from './economicInformationSchema'

const work = { occupation: 'EMPLOYEE', economicActivityCode: '0010' }

test.each([
  [{ ...work, incomes: 100_000, expenses: 100_000 }, []],
  [{ ...work, incomes: 1_000_000_000, expenses: 0 }, []],
  [{ ...work, incomes: 99_999, expenses: 0 }, ['incomes: minimum']],
  [{ ...work, incomes: 1_000_000_001, expenses: 0 }, ['incomes: maximum']],
  [{ ...work, incomes: 50_000, expenses: 60_000 }, ['incomes: minimum', 'expenses: maximum']],
  [
    { occupation: undefined, economicActivityCode: '', incomes: 100_000, expenses: 200_000 },
    ['occupation: required', 'economicActivityCode: required'],
  ],
])('%o has these faults: %j', (answers, faults) => {
  const { issues = [] } = safeParse(
    economicInformationSchema((fault) => fault),
    answers,
  )
  expect(issues.map(({ path, message }) => `${path?.[0]?.key}: ${message}`)).toEqual(faults)
})
