import type { Domain, Person } from '../../core/domain.ts'
import { notFound } from '../../core/errors.ts'

const noticeIdOf = ({ id, notice }: Person) => `${id}-${notice}`

/** What the credit company tells and offers its clients; the person's settings decide all of it. */
export default {
  resolvers: {
    Client: {
      communications: (person: Person) => ({
        cupoCommunication: person.notice && { communicationId: noticeIdOf(person), actionType: person.notice },
      }),
      segment: ({ premiumTreatment }: Person) => premiumTreatment && { name: 'PREMIUM', treatment: premiumTreatment },
    },

    Mutation: {
      markReadClientCommunications: (_, { markReadCommunicationInput: { communicationId } }, { person }) => {
        if (!person.notice || communicationId !== noticeIdOf(person)) throw notFound('There is no such notice')
        person.notice = null
        return { success: true }
      },
    },
  },
} satisfies Domain
