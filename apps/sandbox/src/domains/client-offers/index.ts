import { randomUUID } from 'node:crypto'
import { inDays } from '../../core/dates.ts'
import type { Domain, Person } from '../../core/domain.ts'
import { badInput, notFound, refusal } from '../../core/errors.ts'

const noticeIdOf = ({ id, notice }: Person) => `${id}-${notice}`

/** What the credit company tells and offers its clients; the person's settings decide all of it. */
export default {
  flags: { CASH_ADVANCE_PILOT_RELEASE: 'on' },

  resolvers: {
    Client: {
      communications: (person: Person) => ({
        cupoCommunication: person.notice && { communicationId: noticeIdOf(person), actionType: person.notice },
      }),
      segment: ({ premiumTreatment }: Person) => premiumTreatment && { name: 'PREMIUM', treatment: premiumTreatment },
      cashAdvanceEligibility: ({ cashAdvance }: Person) => ({
        status: cashAdvance === 'AVAILABLE' ? 'AVAILABLE' : 'REJECTED',
        rejectionReason: cashAdvance === 'AVAILABLE' ? null : cashAdvance,
        limits: cashAdvance === 'NOT_ELIGIBLE' ? null : { maxAmount: 600_000, to: inDays(20), maxTenure: 12 },
      }),
    },

    Mutation: {
      markReadClientCommunications: (_, { markReadCommunicationInput: { communicationId } }, { person }) => {
        if (!person.notice || communicationId !== noticeIdOf(person)) throw notFound('There is no such notice')
        person.notice = null
        return { success: true }
      },

      createCashAdvanceApplication: (_, { input: { clientId } }, { person, idempotencyKey: _key }) => {
        if (clientId !== person.id) throw badInput('The client id is not the caller’s')
        if (person.cashAdvance !== 'AVAILABLE') throw refusal('NOT_ELIGIBLE', 'There is no offer to apply for')
        person.cashAdvance = 'PROCESSING'
        return { applicationId: randomUUID() }
      },
    },
  },
} satisfies Domain
