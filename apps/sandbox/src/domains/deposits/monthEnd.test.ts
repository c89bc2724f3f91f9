import { createPerson } from '../../core/people.ts'
import { stateOf } from '../../core/state.ts'
import { documentsSince } from './documents.ts'
import { move, taxFor } from './ledger.ts'

const owner = { person: { ...createPerson('carlos'), taxFreeAmount: 60_000 }, stateOf }

test('a month ends at midnight in Colombia, and with it what may leave free of tax', () => {
  jest.useFakeTimers({ now: new Date('2026-02-28T23:30:00Z') })
  move(owner, { type: 'BRE_B_PAYMENT_OUT', amount: 50_000, title: 'Camila' })
  const facts = () => {
    const [statement] = documentsSince(new Date('2026-02-10T12:00:00Z'), 'STATEMENT')[0]?.documents ?? []
    return [taxFor(owner, 'BRE_B_PAYMENT_OUT', 30_000).taxFree, statement?.id]
  }
  jest.setSystemTime(new Date('2026-03-01T04:59:00Z'))
  expect(facts()).toEqual([10_000, 'statement-2026-2'])
  jest.setSystemTime(new Date('2026-03-01T05:00:00Z'))
  expect(facts()).toEqual([30_000, 'statement-2026-3'])
})
