import type { Domain } from '../../core/domain.ts'
import { notFound } from '../../core/errors.ts'

const state = () => ({
  items: [
    { id: 'uno', name: 'Uno' },
    { id: 'dos', name: 'Dos' },
  ],
})

export default {
  state,
  resolvers: {
    Query: {
      getSamples: (_, __, { person, stateOf }) => stateOf(state, person).items,
    },
    Mutation: {
      deleteSamplesItem: (_, { input: { id } }, { person, stateOf }) => {
        const own = stateOf(state, person)
        if (!own.items.some((item) => item.id === id)) throw notFound('There is no such item')
        own.items = own.items.filter((item) => item.id !== id)
        return { id }
      },
    },
  },
} satisfies Domain
