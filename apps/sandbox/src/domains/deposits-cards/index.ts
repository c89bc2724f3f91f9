import type { Domain } from '../../core/domain.ts'
import { badInput, notFound, refusal } from '../../core/errors.ts'
import { money } from '../../core/money.ts'
import { findPerson } from '../../core/people.ts'
import { stateOf } from '../../core/state.ts'
import { move, type Order, type Owner, ownAccount, taxFor } from '../deposits/ledger.ts'
import {
  type Card,
  cardsState,
  demandAddress,
  demandCheck,
  isInUse,
  issueCard,
  lastFourOf,
  ownCard,
  statusOf,
} from './cards.ts'
import { openVisit, processorPages } from './processor.ts'

const kinds = {
  VIRTUAL: {
    icon: 'credit-card-alt',
    name: 'Tarjeta virtual',
    description: 'Para comprar por internet. La usas en un minuto.',
    price: 0,
  },
  PHYSICAL: {
    icon: 'credit-card',
    name: 'Tarjeta física',
    description: 'Para pagar en tiendas y retirar en cajeros. Llega en unos días.',
    price: 12_900,
  },
}

const addresses: Record<string, object> = {
  sofia: {
    googlePlaceApiId: 'calle-45-13-20',
    formattedAddress: 'Calle 45 # 13-20, Bogotá',
    department: 'Bogotá, D. C.',
    municipality: 'Bogotá',
    neighborhood: 'Palermo',
    street: { principal: 'Calle 45', secondary: '13-20', additionalInformation: 'Apto 302' },
  },
  // Written, and found nowhere.
  abril: {
    googlePlaceApiId: null,
    formattedAddress: 'Vereda El Salado, finca La Esperanza',
    department: 'Antioquia',
    municipality: 'Rionegro',
    neighborhood: null,
    street: null,
  },
}

const doings = {
  FREEZE_DEBIT_CARD: (card: Card) => {
    card.status = 'FROZEN'
  },
  UNFREEZE_DEBIT_CARD: (card: Card, owner: Owner) => {
    demandCheck(owner)
    card.status = 'ACTIVE'
  },
  DELETE_VIRTUAL_CARD: (card: Card, owner: Owner) => {
    demandCheck(owner)
    if (card.type !== 'VIRTUAL') throw badInput('Only a virtual card can be deleted')
    const state = owner.stateOf(cardsState, owner.person)
    state.cards = state.cards.filter((known) => known !== card)
  },
}

function findCard({ who, lastFour }: { who: string; lastFour: string }) {
  const person = findPerson(who)
  if (!person) throw notFound('There is no such person')
  const state = stateOf(cardsState, person)
  const card = state.cards.find((known) => lastFourOf(known) === lastFour)
  if (!card) throw notFound('They have no such card')
  return { person, state, card }
}

const fields = {
  cardType: ({ type }: Card) => type,
  cardStatus: statusOf,
  cardLastFour: lastFourOf,
  cardBrand: () => 'MASTERCARD',
  cardProductType: () => 'DEBIT',
}

export default {
  state: cardsState,

  routes: (app) => {
    processorPages(app)

    // What becomes of a card outside the app: { "type": "PHYSICAL", "status": "CREATED", "shipment": "IN_TRANSIT" }
    app.post('/people/:who/cards', async (context) => {
      const person = findPerson(context.req.param('who'))
      if (!person) throw notFound('There is no such person')
      const { type, status, shipment, ...settings } =
        await context.req.json<Partial<Pick<Card, 'type' | 'status' | 'shipment'>>>()
      const state = stateOf(cardsState, person)
      const unknown = Object.keys(settings).filter((name) => !['processorSeconds', 'acceptsChanges'].includes(name))
      if (unknown.length > 0) throw badInput(`Cards have no setting called ${unknown.join(', ')}`)
      Object.assign(state, settings)
      if (type) {
        const card = state.cards.findLast((known) => known.type === type) ?? issueCard({ person, stateOf }, type)
        Object.assign(card, status && { status, next: undefined }, shipment && { shipment })
      }
      return context.json(state)
    })

    // Support takes a lost one off the account. Only then can its owner ask for another.
    app.delete('/people/:who/cards/:lastFour', (context) => {
      const { state, card } = findCard(context.req.param())
      state.cards = state.cards.filter((known) => known !== card)
      return context.json(state)
    })

    // A shop takes it: { "amount": 32500, "title": "Café La Vereda" }
    app.post('/people/:who/cards/:lastFour/payments', async (context) => {
      const { person, card } = findCard(context.req.param())
      if (statusOf(card) !== 'ACTIVE') throw refusal('CARD_REFUSED', 'This card pays nothing')
      const payment = await context.req.json<Omit<Order, 'type'>>()
      return context.json(move({ person, stateOf }, { ...payment, type: 'DEBIT_CARD_CASH_OUT' }), 201)
    })
  },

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

      getCardDetails: (_, { input }, context) => ownCard(input, context),

      getCardCreationOptions: (_, { input: { accountId } }, context) => {
        ownAccount(accountId, context)
        const { cards } = context.stateOf(cardsState, context.person)
        const open = Object.entries(kinds).filter(
          ([type]) => !cards.some((card) => card.type === type && isInUse(card)),
        )
        return {
          cards: open.map(([type, { price, ...kind }]) => {
            const { tax } = taxFor(context, 'DEBIT_CARD_CASH_OUT', price)
            const onTop = tax > 0 ? ` más ${money(tax).formatted.full} del 4x1000` : ''
            const fee = price > 0 ? `${money(price).formatted.full}${onTop}, una sola vez` : 'Sin costo'
            return { id: type.toLowerCase(), type, fee, ...kind }
          }),
          note: 'Puedes tener una tarjeta física y una virtual.',
        }
      },

      getAccountProcessValidationSteps: (_, { input: { accountId, type } }, context) => {
        ownAccount(accountId, context)
        const steps = type === 'FREEZE_DEBIT_CARD' ? [] : [{ type: 'SOFT', description: 'Una foto de tu cara' }]
        return { steps }
      },

      getSensitiveCardOperationIframeUrl: (_, { input }, context) => {
        const card = ownCard(input, context)
        demandCheck(context)
        const { person, stateOf, headers } = context
        return { iframeUrl: openVisit({ person, stateOf }, card, input.operation, headers.get('host')) }
      },
    },

    Mutation: {
      createCard: (_, { createCardInput: { accountId, cardType, address } }, context) => {
        ownAccount(accountId, context)
        if (cardType === 'PHYSICAL') demandAddress(address)
        return issueCard(context, cardType, kinds[cardType as Card['type']])
      },

      updateCardStatus: (_, { input }, context) => {
        const card = ownCard(input, context)
        if (!Object.hasOwn(doings, input.type)) throw badInput(`A card's status isn't changed by ${input.type}`)
        const { acceptsChanges } = context.stateOf(cardsState, context.person)
        if (!acceptsChanges) {
          return { accepted: false, title: 'No se pudo', message: 'Tu tarjeta tiene una revisión en curso.' }
        }
        doings[input.type as keyof typeof doings](card, context)
        return { accepted: true, title: 'Listo', message: null }
      },
    },

    AccountCard: fields,
    CardDetails: {
      ...fields,
      shipment: ({ cardId, shipment }: Card) => shipment && { id: `${cardId}-parcel`, status: shipment },
    },
    AccountClient: {
      address: ({ personalInformation }, _, { person }) =>
        personalInformation.document.number === person.nationalId ? (addresses[person.like] ?? null) : null,
    },
  },
} satisfies Domain
