/*
 * Answers the queries and mutations for samples from a list kept per person, which the mutations
 * change in place through `stateOf`.
 */
import type { Domain } from '../../core/domain.ts'
import { badInput, notFound } from '../../core/errors.ts'

/**
 * A function, so that each call makes new arrays and no two states share items.
 */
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
      // The idempotency key becomes the item's id.
      addSamplesItem: (_, { input: { name } }, { person, stateOf, idempotencyKey: id }) => {
        if (!name.trim()) throw badInput('An item needs a name')
        const item = { id, name }
        stateOf(state, person).items.push(item)
        return item
      },
      deleteSamplesItem: (_, { input: { id } }, { person, stateOf }) => {
        const own = stateOf(state, person)
        if (!own.items.some((item) => item.id === id)) throw notFound('There is no such item')
        own.items = own.items.filter((item) => item.id !== id)
        return { id }
      },
    },
  },
} satisfies Domain
