/*
 * Answers the GraphQL side of a cash advance: the eligibility shown on the client, and four
 * mutations that start an application, record the phone, take an amount and confirm the loan. The
 * mutations after the start go through takeStep with the step they belong to and a callback that
 * does the work in road.ts. The person's cashAdvance flag decides whether a start is possible,
 * while the facts of the process carry the chosen amount from one call to the next.
 */
import { inDays } from '../../core/dates.ts'
import type { Domain, Person } from '../../core/domain.ts'
import { badInput, refusal } from '../../core/errors.ts'
import { processOf, takeStep } from '../orchestrator/processes.ts'
import {
  banks,
  beginAdvance,
  chooseAmount,
  confirm,
  leaveDevice,
  lentTo,
  MAX_TENURE,
  mostFor,
  plansFor,
  road,
  standingOf,
} from './road.ts'

const PROPOSALS = 'CASH_ADVANCE_LOAN_PROPOSALS'

/** Money from the credit line to the client's own bank account. */
export default {
  flags: { CASH_ADVANCE_PILOT_RELEASE: 'on' },

  resolvers: {
    Client: {
      cashAdvanceEligibility(person: Person) {
        const standing = standingOf(person)
        // With a running loan the maximum is the amount that was lent. For any other standing, or
        // when no such loan is found, it is what can be borrowed now.
        const maxAmount = (standing === 'ACTIVE_LOAN' && lentTo(person)) || mostFor(person)
        const limits = { maxAmount, to: inDays(20), maxTenure: MAX_TENURE }
        return standing === 'AVAILABLE'
          ? { status: standing, limits }
          : { status: 'REJECTED', rejectionReason: standing, limits: standing === 'NOT_ELIGIBLE' ? null : limits }
      },
    },

    Mutation: {
      createCashAdvanceApplication: (_, { input: { clientId } }, { person, idempotencyKey: _key }) => {
        if (clientId !== person.id) throw badInput('The client id is not the caller’s')
        if (standingOf(person) !== 'AVAILABLE') throw refusal('NOT_ELIGIBLE', 'There is no offer to apply for')
        // Set before the process begins, so that a second application is turned away by the
        // standing check above.
        person.cashAdvance = 'PROCESSING'
        return { applicationId: beginAdvance(person).id }
      },

      submitCashAdvanceDeviceContext: (_, { input: { applicationId, deviceId } }, context) => {
        if (deviceId !== context.headers.get('x-kuvo-device-id')) throw badInput('This is another phone')
        const step = 'CASH_ADVANCE_REGISTER_DEVICE_CONTEXT'
        return takeStep(context, { road, id: applicationId, step }, (process) => {
          leaveDevice(process)
          return { applicationId }
        })
      },

      submitCashAdvanceAmount: (_, { input: { applicationId, ...choice } }, context) => {
        const process = processOf(context.person, applicationId, road)
        const step = process?.facts.amountStep ?? ''
        // The same fields in the same order count as a repeat and leave the process at the
        // proposals. Going from 100000 to 200000 there puts it back to the step that asked for the
        // amount, so the new choice can be taken.
        const isAnother = JSON.stringify({ ...choice }) !== JSON.stringify(process?.facts.choice)
        if (process?.step === PROPOSALS && isAnother) process.step = step
        return takeStep(context, { road, id: applicationId, step }, (process) => {
          chooseAmount(process, { ...choice })
          return { applicationId }
        })
      },

      confirmCashAdvance: (
        _,
        { input: { applicationId, amount, term, installmentAmount, depositAccount } },
        context,
      ) => {
        void context.idempotencyKey
        const { bankCode, accountNumber, accountType } = depositAccount
        const isAccount = /^\d{6,20}$/.test(accountNumber) && ['savings', 'checking'].includes(accountType)
        if (!isAccount || !banks.some(({ code }) => code === bankCode)) throw badInput('There is no such account')
        return takeStep(context, { road, id: applicationId, step: PROPOSALS }, (process) => {
          // The plans are worked out again from the stored amount, not from what the client sent.
          // A term outside 1 to 6 finds no plan and ends in the same conflict as a different
          // instalment.
          const plan = plansFor(process.facts.choice?.amount ?? 0).find((plan) => plan.term === term)
          if (process.facts.choice?.amount !== amount || plan?.installmentAmount !== installmentAmount) {
            throw refusal('CONFLICT', 'Another loan was offered')
          }
          confirm(process, { term, bankCode, accountNumber })
          return { applicationId }
        })
      },
    },
  },
} satisfies Domain
