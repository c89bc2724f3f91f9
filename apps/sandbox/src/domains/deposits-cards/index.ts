import { randomUUID } from 'node:crypto'
import type { Domain, Person } from '../../core/domain.ts'
import { ownAccount } from '../deposits/ledger.ts'

type Card = { cardId: string; providerCardId: string; type: 'PHYSICAL' | 'VIRTUAL'; status: string; lastFour: string }

const card = (type: Card['type'], status: string, lastFour: string): Card => ({
  cardId: randomUUID(),
  providerCardId: randomUUID(),
  type,
  status,
  lastFour,
})

export const cardsState = ({ like }: Person): { cards: Card[] } => ({
  cards:
    like === 'sofia'
      ? [card('PHYSICAL', 'ACTIVE', '4821'), card('VIRTUAL', 'ACTIVE', '0937')]
      : like === 'carlos'
        ? [card('PHYSICAL', 'CREATED', '7716')]
        : [],
})

export default {
  state: cardsState,
  resolvers: {
    Query: {
      getAccountCards: (_, { input: { accountId } }, context) => {
        ownAccount(accountId, context)
        const { cards } = context.stateOf(cardsState, context.person)
        const physical = cards.filter(({ type }) => type === 'PHYSICAL')
        const virtual = cards.filter(({ type }) => type === 'VIRTUAL')
        const limitNote = physical.length && virtual.length ? 'Puedes tener una tarjeta física y una virtual.' : null
        return { physical, virtual, limitNote }
      },
    },
    AccountCard: {
      cardType: ({ type }: Card) => type,
      cardStatus: ({ status }: Card) => status,
      cardLastFour: ({ lastFour }: Card) => lastFour,
      cardBrand: () => 'MASTERCARD',
      cardProductType: () => 'DEBIT',
    },
  },
} satisfies Domain
