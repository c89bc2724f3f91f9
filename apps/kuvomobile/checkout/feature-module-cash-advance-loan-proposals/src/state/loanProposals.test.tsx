import { fakeDoorStrategy } from '../strategy/fakeDoorStrategy'
import { normalizeStepParams } from '../strategy/normalizeStepParams'
import { resolveLoanProposals } from '../strategy/pilotStrategy'
import { initialLoanProposalsState, type LoanProposalsAction, loanProposalsReducer } from './loanProposalsReducer'

const proposal = {
  tenure: 2,
  monthlyAmount: 110_000,
  totalCost: 220_000,
  interestAndGuarantee: 20_000,
  apr: 0.25,
  fga: 0,
  firstPaymentDate: '',
}
const account = { bankCode: 'nu', accountNumber: '001234', accountType: 'savings' } as const
const after = (...actions: LoanProposalsAction[]) => actions.reduce(loanProposalsReducer, initialLoanProposalsState)

const toBank: LoanProposalsAction[] = [
  { type: 'SELECT_PROPOSAL', proposal },
  { type: 'SELECT_BANK', bank: 'Bancolombia' },
]

test('one view follows the other, and no press skips one', () => {
  expect(after({ type: 'SELECT_BANK', bank: 'Other' })).toBe(initialLoanProposalsState)
  expect(after({ type: 'CONFIRM_BANK_ACCOUNT', bankFormValues: account })).toBe(initialLoanProposalsState)
  const summary = after(...toBank, { type: 'CONFIRM_BANK_ACCOUNT', bankFormValues: account })
  expect(summary).toMatchObject({ type: 'loanBankDetail', selectedProposal: proposal, bankFormValues: account })
  expect(loanProposalsReducer(summary, { type: 'CHANGE_BANK_ACCOUNT' })).toMatchObject({
    type: 'bankAccountFlow',
    selectedBank: 'Bancolombia',
    bankFormValues: account,
  })
  expect(loanProposalsReducer(summary, { type: 'CHANGE_INSTALLMENTS' })).toEqual(initialLoanProposalsState)
})

test.each([
  [{ annualEffectiveRate: 0.25, guarantedFundPercentage: 0.06 }, 0.25, 0.06],
  [{ annualEffectiveRate: 25, guarantedFundPercentage: 0.5 }, 0.25, 0.005],
])('the server’s rates %j are read as %d and %d', (rates, apr, fga) => {
  const server = { term: 3, installmentAmount: 70_000, installmentInterest: 3_000, firstInstallmentDate: '2026-02-05' }
  expect(resolveLoanProposals([{ ...server, ...rates }])).toEqual([
    {
      tenure: 3,
      monthlyAmount: 70_000,
      totalCost: 210_000,
      interestAndGuarantee: 9_000,
      apr,
      fga,
      firstPaymentDate: '5 de febrero de 2026',
    },
  ])
})

test('a trial works with whatever it is given, and falls back to its configuration', () => {
  jest.useFakeTimers({ now: new Date('2026-01-31T15:00:00Z') })
  const payload = { selectedAmount: 300_000, fga: '6', showBrebMethod: 'false' }
  const params = normalizeStepParams(payload, { fga: 0.06, maxTenure: 2 })
  expect(params).toEqual({ amount: 300_000, apr: 0, fga: 0.06, maxTenure: 2, showBrebMethod: true })
  expect(fakeDoorStrategy.resolveProposals({ payload: {}, params })).toMatchObject([
    { tenure: 1, monthlyAmount: 318_000, firstPaymentDate: '28 de febrero de 2026' },
    { tenure: 2, monthlyAmount: 159_000 },
  ])
  expect(normalizeStepParams({ selectedAmount: '9', showBrebMethod: false })).toMatchObject({
    amount: 0,
    maxTenure: 3,
    showBrebMethod: false,
  })
})
