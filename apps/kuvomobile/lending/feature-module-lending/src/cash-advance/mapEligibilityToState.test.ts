import type { CashAdvanceEligibility } from '@kuvo/shared-state'
import { mapEligibilityToState } from './mapEligibilityToState'

const limits = { maxAmount: 600_000, to: '2027-01-12', maxTenure: 12 }

test.each<[string, Partial<CashAdvanceEligibility> | null, object | undefined]>([
  ['nothing known', null, undefined],
  ['an offer', { status: 'AVAILABLE', limits }, { amount: 600_000, expiryDate: '2027-01-12', maxTenure: 12 }],
  ['an offer without limits', { status: 'AVAILABLE' }, { amount: 0, expiryDate: '', maxTenure: 0 }],
  ['an offer despite a reason', { status: 'AVAILABLE', rejectionReason: 'ERROR', limits }, { status: 'AVAILABLE' }],
  ['an application', { status: 'REJECTED', rejectionReason: 'PROCESSING', limits }, { amount: 600_000 }],
  ['a failed one', { status: 'REJECTED', rejectionReason: 'ERROR', limits }, { status: 'ERROR' }],
  ['a loan', { status: 'REJECTED', rejectionReason: 'ACTIVE_LOAN', limits }, { status: 'ACTIVE_LOAN' }],
  ['nobody eligible', { status: 'REJECTED', rejectionReason: 'NOT_ELIGIBLE', limits }, undefined],
  ['no reason', { status: 'REJECTED', limits }, undefined],
])('%s', (_, eligibility, expected) => {
  const state = mapEligibilityToState(eligibility as CashAdvanceEligibility | null)
  if (expected) expect(state).toMatchObject(expected)
  else expect(state).toBeUndefined()
})
