/*
 * Keeps the limits, plans and steps of a cash advance and moves a process along them. The usual
 * path is device, any check that applies, amount, proposals and acceptance, after which a timer
 * pays out. The step functions build their answers from the facts, which chooseAmount and confirm
 * fill in before they move the process on. The outcome is also written to the owner's cashAdvance
 * flag, which standingOf reads to decide about the next offer.
 */
import { randomUUID } from 'node:crypto'
import { inMonths } from '../../core/dates.ts'
import { badInput } from '../../core/errors.ts'
import { fullName, type Person } from '../../core/person.ts'
import { stateOf } from '../../core/state.ts'
import { borrow, USUAL_RATE } from '../lending/buyOnCredit.ts'
import { cupoToday } from '../lending/credit.ts'
import { CASH_ADVANCE, instalmentsOf, stateOfLoan } from '../lending/loan.ts'
import { lendingState } from '../lending/state.ts'
import { checkOf, checkSteps } from '../orchestrator/checks.ts'
import { beginProcess, moveTo, type Process, type Road } from '../orchestrator/processes.ts'

/**
 * Both the smallest amount that can be asked for and the room a credit line needs before an
 * advance is offered at all.
 */
const LEAST = 50_000
const MOST = 600_000
export const MAX_TENURE = 6

/**
 * The code is what a confirmation is checked against; the name is what the acceptance step shows
 * for it.
 */
export const banks = [
  { code: 'bancolombia', name: 'Bancolombia', disbursementTime: 'Llega el mismo día' },
  { code: 'davivienda', name: 'Davivienda', disbursementTime: '1 a 3 días hábiles' },
  { code: 'nu', name: 'Nu', disbursementTime: '1 a 3 días hábiles' },
]

interface Choice {
  amount: number
  term?: number | null
  payoutOption?: string | null
}

/**
 * The facts fill up along the road: amountStep is there from the start, choice comes with the
 * amount and loan with the confirmation.
 */
interface Advance {
  /** The step at which the amount was asked for. */
  amountStep: string
  choice?: Choice
  loan?: { term: number; bankCode: string; accountNumber: string }
}

export type AdvanceProcess = Process<Advance>

/** Whoever has too little left for any advance gets no offer, and whoever has paid theirs may ask for another. */
export function standingOf(person: Person) {
  const latest = latestOf(person)
  // The flag stays at ACTIVE_LOAN after the last payment, so whether the advance is paid has to be
  // read from the loan itself.
  const isPaid = person.cashAdvance === 'ACTIVE_LOAN' && latest !== undefined && stateOfLoan(latest) === 'PAID'
  const standing = isPaid ? 'AVAILABLE' : person.cashAdvance
  // With 40000 left an AVAILABLE person becomes NOT_ELIGIBLE, as 40000 is below 50000. Other
  // standings pass through unchanged, whatever the line has left.
  return standing === 'AVAILABLE' && mostFor(person) < LEAST ? 'NOT_ELIGIBLE' : standing
}

/** Nobody borrows more than their credit line has left, and nothing while it can't be used. */
export function mostFor(person: Person) {
  const { state, remainingBalance } = cupoToday(person)
  // A remaining balance of 900000 gives 600000, and one of 80000 gives 80000.
  return state.value === 'AVAILABLE' ? Math.min(MOST, remainingBalance) : 0
}

/**
 * Takes the first cash advance in the list, so it is the latest only while loans are kept newest
 * first.
 */
const latestOf = (person: Person) => stateOf(lendingState, person).loans.find(({ store }) => store === CASH_ADVANCE)

/** Their latest advance, if there was one. */
export const lentTo = (person: Person) => latestOf(person)?.amount

/**
 * Until an amount is chosen, the steps reckon with the most the owner could borrow.
 */
const amountOf = ({ owner, facts }: AdvanceProcess) => facts.choice?.amount ?? mostFor(owner)

function planOf(amount: number, term: number) {
  // This loan is stored nowhere; it exists to have its instalments worked out by the same code as
  // real loans.
  const instalments = instalmentsOf({
    id: '',
    store: CASH_ADVANCE,
    amount,
    term,
    monthlyRate: USUAL_RATE,
    evaluationType: 'PAGO',
    originationDate: new Date(),
    paidInstalments: 0,
  })
  const [first] = instalments
  const installmentAmount = first ? first.principal + first.interest : amount
  // The interest is what the first instalment holds beyond an even share of the amount: for 60000
  // over 3 terms, whatever exceeds 20000. The yearly rate compounds the monthly one twelve times.
  return {
    term,
    installmentAmount,
    installmentInterest: installmentAmount - amount / term,
    annualEffectiveRate: (1 + USUAL_RATE) ** 12 - 1,
    guarantedFundPercentage: 0,
    firstInstallmentDate: inMonths(1).toISOString(),
  }
}

export const plansFor = (amount: number) => Array.from({ length: MAX_TENURE }, (_, index) => planOf(amount, index + 1))

export const road: Road<Advance> = {
  name: 'CASH_ADVANCE',

  steps: {
    CASH_ADVANCE_REGISTER_DEVICE_CONTEXT: ({ id }) => ({ applicationId: id }),

    ...checkSteps,

    // Showing this step also notes it in the facts, which is how the amount mutation knows where
    // to take up the process.
    CASH_ADVANCE_AMOUNT(process) {
      process.facts.amountStep = 'CASH_ADVANCE_AMOUNT'
      return limitsOf(process)
    },

    CASH_ADVANCE_AMOUNT_LOAN_SELECTION(process) {
      process.facts.amountStep = 'CASH_ADVANCE_AMOUNT_LOAN_SELECTION'
      // Only the two rates are used here, and they depend on neither amount nor term, so the
      // smallest plan will do.
      const { annualEffectiveRate: apr, guarantedFundPercentage: fga } = planOf(LEAST, 1)
      return { ...limitsOf(process), apr, fga, maxTenure: MAX_TENURE, showBrebMethod: true }
    },

    CASH_ADVANCE_LOAN_PROPOSALS(process) {
      const { id, owner, facts } = process
      return {
        applicationId: id,
        requestedAmount: amountOf(process),
        loanProposals: plansFor(amountOf(process)),
        selectedTerm: facts.choice?.term,
        payoutOption: facts.choice?.payoutOption,
        showBrebMethod: true,
        accountHolder: { fullName: fullName(owner), idNumber: owner.nationalId, idType: 'CC' },
        banks,
      }
    },

    CASH_ADVANCE_LOAN_ACCEPTANCE(process) {
      // Before a confirmation there is no loan in the facts, and the answer falls back to a plan
      // of one term.
      const { term = 1, bankCode, accountNumber = '' } = process.facts.loan ?? {}
      return {
        applicationId: process.id,
        requestedAmount: amountOf(process),
        loan: planOf(amountOf(process), term),
        depositAccount: { accountBank: banks.find(({ code }) => code === bankCode)?.name ?? '', accountNumber },
      }
    },
  },

  // A failed check closes the process as rejected and leaves the owner at ERROR, a standing from
  // which no new application can start.
  afterCheck(process, hasPassed) {
    if (hasPassed) return moveTo(process, 'CASH_ADVANCE_AMOUNT_LOAN_SELECTION')
    process.owner.cashAdvance = 'ERROR'
    moveTo(process, 'CASH_ADVANCE_REGISTER_DEVICE_CONTEXT', { status: 'REJECTED', statusReason: 'not-verified' })
  },
}

const limitsOf = ({ id, owner }: AdvanceProcess) => ({
  applicationId: id,
  cashAdvanceLimits: { minAmount: LEAST, maxAmount: mostFor(owner) },
})

export const beginAdvance = (owner: Person) =>
  beginProcess(road, {
    id: randomUUID(),
    owner,
    facts: { amountStep: 'CASH_ADVANCE_AMOUNT_LOAN_SELECTION' },
    step: 'CASH_ADVANCE_REGISTER_DEVICE_CONTEXT',
  })

/**
 * When no check applies, the process goes straight to the amount; otherwise afterCheck takes it
 * there once the check has passed.
 */
export const leaveDevice = (process: AdvanceProcess) =>
  moveTo(process, checkOf(process) ?? 'CASH_ADVANCE_AMOUNT_LOAN_SELECTION')

export function chooseAmount(process: AdvanceProcess, choice: Choice) {
  const { amount, term } = choice
  // Both ends are allowed. While the line can't be used mostFor gives 0, so no amount gets
  // through.
  if (!Number.isInteger(amount) || amount < LEAST || amount > mostFor(process.owner)) throw badInput('Not this amount')
  // The term may be left out at this point, but one that is given has to be among the plans, so 7
  // is refused.
  if (term && !plansFor(amount).some((plan) => plan.term === term)) throw badInput('There is no such term')
  process.facts.choice = choice
  moveTo(process, 'CASH_ADVANCE_LOAN_PROPOSALS')
}

/** The person owes it as soon as the money goes out, and not before. */
export function confirm(process: AdvanceProcess, loan: NonNullable<Advance['loan']>) {
  // Stored before the move, because the acceptance step reads the term and the account from here.
  process.facts.loan = loan
  moveTo(process, 'CASH_ADVANCE_LOAN_ACCEPTANCE')
  // A delay of 3 seconds becomes 3000 milliseconds. Because of unref, a waiting payout doesn't
  // keep Node running.
  setTimeout(() => payOut(process, loan.term), process.owner.cashAdvancePayoutSeconds * 1000).unref()
}

function payOut(process: AdvanceProcess, term: number) {
  const { owner } = process
  // A refusal by the bank and a failure in borrow end the same way. Nothing may escape, since this
  // runs from a timer with no request left to answer.
  try {
    if (owner.cashAdvancePayout === 'refused') throw badInput('The bank has sent it back')
    // Borrowing comes before the flag, so that a loan that couldn't be made never shows as
    // ACTIVE_LOAN.
    borrow(owner, { store: CASH_ADVANCE, amount: amountOf(process), term })
    owner.cashAdvance = 'ACTIVE_LOAN'
    moveTo(process, 'CASH_ADVANCE_LOAN_ACCEPTANCE', { status: 'APPROVED' })
  } catch {
    owner.cashAdvance = 'ERROR'
    moveTo(process, 'CASH_ADVANCE_LOAN_ACCEPTANCE', { status: 'REJECTED', statusReason: 'payout-rejected' })
  }
}
