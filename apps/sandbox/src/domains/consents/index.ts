import type { Domain } from '../../core/domain.ts'
import { badInput } from '../../core/errors.ts'
import { type Consent, keepConsents, state } from './state.ts'

export default {
  state,

  resolvers: {
    Query: {
      getLegalConsents: (_, __, { person, stateOf }) => stateOf(state, person),
    },

    Mutation: {
      registerLegalConsents: (_, { registerLegalConsentsInput }, { person, legalEntity }) => {
        const { legalConsents }: { legalConsents: Omit<Consent, 'acceptedAt'>[] } = registerLegalConsentsInput
        if (legalConsents.some((consent) => consent.legalEntity !== legalEntity)) {
          throw badInput('"x-legal-entity" names another entity than the consents')
        }
        keepConsents(person, legalConsents)
        return { success: true }
      },
    },
  },
} satisfies Domain
