import { initialStates, type LendingState } from '@kuvo/shared-state'
import { chooseCupo, chooseCupoV2 } from './chooseCupo'

const { kuvoCupo, financialStatus } = initialStates.lending
type State = LendingState['kuvoCupo']['state']

/** What both generations show of a credit line. */
function shown(state: State, { debit = {}, segment = '', ...line }: Record<string, unknown> = {}) {
  const automaticPayment = { ...financialStatus.automaticPayment, ...(debit as object) }
  const cupo = { ...kuvoCupo, state, ...line }
  return [
    chooseCupo({ ...cupo, automaticPayment }),
    chooseCupoV2({
      kuvoCupo: cupo,
      financialStatus: { ...financialStatus, automaticPayment, clientSegment: String(segment) },
      isMultiProductCandidate: line.isMulti === true,
    }),
  ]
}

const processing = { isConnected: true, currentTransactionStatus: 'PROCESSING' }

test.each<[State, Record<string, unknown>, string | undefined, string?]>([
  [{}, {}, undefined],
  [{ value: 'AVAILABLE' }, {}, 'LowAvailableCupo'],
  [{ value: 'AVAILABLE' }, { isPurchaseAffordable: true }, 'Available'],
  [{ value: 'AVAILABLE' }, { isPurchaseAffordable: true, isMulti: true }, 'Available', 'AvailableV2'],
  [{ value: 'FROZEN', reason: 'DELINQUENCY' }, { debit: processing }, 'FrozenByDruoProcessing'],
  [{ value: 'FROZEN', reason: 'DELINQUENCY' }, { debit: { ...processing, isConnected: false } }, 'FrozenByDelinquency'],
  [{ value: 'FROZEN', reason: 'PER_USER_REQUEST' }, {}, 'FrozenByECM'],
  [{ value: 'FROZEN' }, {}, 'FrozenByECM'],
  [{ value: 'NOT_ASSIGNED' }, {}, 'NotAssigned'],
  [{ value: 'BLOCKED', reason: 'PER_USER_REQUEST' }, {}, 'CanceledPerUserRequest'],
  [{ value: 'BLOCKED', reason: 'DELINQUENCY' }, {}, 'CanceledByDelinquency'],
  [{ value: 'CANCELED' }, { segment: 'OVERDUE_LOANS' }, 'CanceledByDelinquency'],
  [{ value: 'CANCELED' }, { segment: 'NO_ACTIVE_LOANS' }, 'CanceledByDelinquency', 'CanceledByEcm'],
  [
    { value: 'CANCELED', reason: 'ALL_LOANS_CANCELLED' },
    { segment: 'NO_ACTIVE_LOANS' },
    'CanceledByDelinquency',
    'CanceledAllLoansCanceled',
  ],
])('%j with %j', (state, more, first, second = first) => expect(shown(state, more)).toEqual([first, second]))
