import { initialStates } from '@kuvo/shared-state'
import { lendingDataOf } from './lendingDataOf'

const kuvoCupo = { remainingBalance: 900_000, state: {}, isPurchaseAffordable: true }
const larger = (expirationDate: string) => ({ amount: 8_000_000, expirationDate, segment: 'A' })
const plain = (expirationDate: string, used?: boolean) => ({ amount: 1_200_000, expirationDate, used })

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-03-10T15:00:00Z') }))
afterEach(() => jest.useRealTimers())

test.each([
  ['the larger credit first', larger('2026-04-01'), plain('2026-04-01'), 'zuveri', 8_000_000],
  ['the plain one beside an ended one', larger('2026-03-10'), plain('2026-04-01', false), 'preapproval', 1_200_000],
  ['nothing used', larger(''), plain('2026-04-01', true), undefined, undefined],
  // It ends as its last day begins, whatever time is written beside it.
  ['nothing on the last day', undefined, plain('2026-03-10T23:00:00Z'), undefined, undefined],
  ['the evening of the larger one’s last day', larger('2026-03-10T23:00:00Z'), {}, 'zuveri', 8_000_000],
])('the shop’s filters know %s', (_, zuveriPreapproval, preapproval, type, amount) => {
  const data = lendingDataOf({ kuvoCupo, preapproval, eligibilityConfig: { zuveriPreapproval } })
  expect(data).toEqual({ cupo: kuvoCupo, ...(type && { preaproval: { type, amount, isExpired: false } }) })
})

test('of somebody whose credit nobody knows yet they get the empty line', () =>
  expect(Object.keys(lendingDataOf(initialStates.lending))).toEqual(['cupo']))
