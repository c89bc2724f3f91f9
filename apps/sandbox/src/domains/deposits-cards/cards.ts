import { randomInt, randomUUID } from 'node:crypto'
import type { Person } from '../../core/domain.ts'
import { badInput, notFound, refusal } from '../../core/errors.ts'
import { departments, municipalitiesOf } from '../cart/places.ts'
import { move, type Owner, ownAccount } from '../deposits/ledger.ts'
import { state as verificationsState } from '../identity-verification/verifications.ts'

type CardStatus = 'ACTIVE' | 'BLOCKED' | 'CREATED' | 'EXPIRED' | 'FROZEN' | 'INACTIVE'

export type Card = {
  cardId: string
  /** By which the processor knows it. */
  providerCardId: string
  type: 'PHYSICAL' | 'VIRTUAL'
  status: CardStatus
  number: string
  pin: string
  /** Where the parcel is; null for a card without one. */
  shipment: string | null
  /** What the processor has been asked for and does in its own time. */
  next?: { status: CardStatus; at: number }
}

type CardsState = {
  cards: Card[]
  /** How long the processor takes to make or activate a card; null for one that never gets there. */
  processorSeconds: number | null
  /** Whether a card may be frozen, unfrozen or deleted. */
  acceptsChanges: boolean
}

const digits = (count: number) => String(randomInt(10 ** count)).padStart(count, '0')

const newCard = (type: Card['type'], status: CardStatus, lastFour = digits(4)): Card => ({
  cardId: randomUUID(),
  providerCardId: randomUUID(),
  type,
  status,
  number: `510477${digits(6)}${lastFour}`,
  pin: digits(4),
  shipment: null,
})

const firstCards: Record<string, () => Card[]> = {
  sofia: () => [newCard('PHYSICAL', 'ACTIVE', '4821'), newCard('VIRTUAL', 'ACTIVE', '0937')],
  carlos: () => [{ ...newCard('PHYSICAL', 'CREATED', '7716'), shipment: 'DELIVERED' }],
}

export const cardsState = ({ like }: Person): CardsState => ({
  cards: firstCards[like]?.() ?? [],
  processorSeconds: 4,
  acceptsChanges: true,
})

export const lastFourOf = ({ number }: Card) => number.slice(-4)

export function statusOf(card: Card) {
  if (card.next && Date.now() >= card.next.at) {
    card.status = card.next.status
    card.next = undefined
  }
  return card.status
}

/** Whether it may still pay one day: then the account has no room for another of its kind. */
export const isInUse = (card: Card) => !['BLOCKED', 'EXPIRED'].includes(statusOf(card))

/** The processor takes its time, or never does it. */
export function change({ person, stateOf }: Owner, card: Card, status: CardStatus) {
  const { processorSeconds } = stateOf(cardsState, person)
  card.next = processorSeconds === null ? undefined : { status, at: Date.now() + processorSeconds * 1000 }
}

/**
 * A new card for an account, which pays what it costs. It can be used once it has been made; a physical one still has to
 * arrive.
 */
export function issueCard(owner: Owner, type: Card['type'], { name, price } = { name: '', price: 0 }) {
  const { cards } = owner.stateOf(cardsState, owner.person)
  if (cards.some((card) => card.type === type && isInUse(card)))
    throw refusal('CARD_LIMIT', 'The account has a card of this kind')
  if (price > 0 && move(owner, { type: 'DEBIT_CARD_CASH_OUT', amount: price, title: name }).status !== 'SUCCEED') {
    throw refusal('CARD_NOT_PAID', 'The account didn’t pay for the card')
  }
  const card: Card = { ...newCard(type, 'INACTIVE'), shipment: type === 'PHYSICAL' ? 'CREATED' : null }
  change(owner, card, type === 'PHYSICAL' ? 'CREATED' : 'ACTIVE')
  cards.push(card)
  return card
}

/** Whoever asks for a card's secrets names it as the processor does, or as we do. */
export function ownCard({ accountId, cardId }: { accountId: string; cardId: string }, owner: Owner) {
  ownAccount(accountId, owner)
  const card = owner
    .stateOf(cardsState, owner.person)
    .cards.find((known) => [known.cardId, known.providerCardId].includes(cardId))
  if (!card) throw notFound('There is no such card')
  return card
}

const CHECK_COUNTS_MS = 10 * 60_000

/** Secrets, and whatever lets a card pay again, are for whoever has just shown who they are. */
export function demandCheck({ person, stateOf }: Owner) {
  const hasPassed = stateOf(verificationsState, person).verifications.some(
    ({ origin, status, updatedAt }) =>
      origin === 'DEPOSITS_CARDS_MANAGEMENT' &&
      status === 'APPROVED' &&
      Date.now() - Date.parse(updatedAt) < CHECK_COUNTS_MS,
  )
  if (!hasPassed) throw refusal('IDENTITY_CHECK_REQUIRED', 'The person has to show who they are')
}

type Place = { value: string; label: string }
type DeliveryAddress = { formattedAddress: string; department: Place; municipality: Place }

/** A place is known by its id, or by its name where the address was known before. */
export function demandAddress(address: DeliveryAddress | null | undefined) {
  if (!address || address.formattedAddress.trim().length < 10) throw badInput('A card needs an address to go to')
  const isIt = (place: Place) => (known: { id: string; name: string }) => [known.id, known.name].includes(place.value)
  const department = departments.find(isIt(address.department))
  if (!department || !municipalitiesOf(department.id).some(isIt(address.municipality))) {
    throw badInput(`There is no ${address.municipality.label} in ${address.department.label}`)
  }
}
