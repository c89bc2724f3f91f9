import { randomInt, randomUUID } from 'node:crypto'
import { badInput } from './errors.ts'
import type { Person, Persona } from './person.ts'
import { personas } from './personas.ts'

const people = new Map<string, Person>()

export const allPeople = () => [...people.values()]

/** By id, national id, phone (with or without the country's code) or e-mail. */
export function findPerson(text: string | null | undefined): Person | undefined {
  if (!text) return undefined
  const address = addressOf(text)
  return people.get(text) ?? allPeople().find((person) => [person.nationalId, ...addressesOf(person)].includes(address))
}

export const withoutCountry = (phone: string) => phone.replace(/^\+57(?=\d{10}$)/, '')

/** A phone or an e-mail in the one form in which they are compared. */
export const addressOf = (text: string) => withoutCountry(text).toLowerCase()

export const addressesOf = ({ phone, email }: Person) => [phone, email.toLowerCase()]

/** Somebody in the circumstances of a named person, with an id number, a phone and an e-mail of their own. */
export function createPerson(like: string): Person {
  if (!personas[like]) throw badInput(`Nobody is called "${like}". There are ${Object.keys(personas).join(', ')}.`)
  const id = `${like}-${randomUUID().slice(0, 6)}`
  return add(id, like, {
    nationalId: unused(() => `1${randomInt(1e8, 1e9)}`),
    phone: unused(() => `3${randomInt(1e8, 1e9)}`),
    email: `${id}@correo.test`,
  })
}

export function changePerson(person: Person, changes: Partial<Person>): Person {
  const unknown = Object.keys(changes).filter((name) => !(name in person))
  if (unknown.length > 0) throw badInput(`A person has no setting called ${unknown.join(', ')}`)
  return Object.assign(person, changes)
}

function unused(make: () => string): string {
  const text = make()
  return findPerson(text) ? unused(make) : text
}

function add(id: string, like: string, address: Partial<Person> = {}): Person {
  const person: Person = {
    middleNames: '',
    secondLastName: '',
    isEmailVerified: true,
    role: 'CLIENT_USER',
    password: 'Kuvo2025*',
    hasLeakedPassword: false,
    isBlocked: false,
    isPhoneRegistered: true,
    accessTokenSeconds: 24 * 60 * 60,
    productTokenSeconds: 60 * 60,
    codeSeconds: 10 * 60,
    paymentPinMinutes: 24 * 60,
    areBooksLate: false,
    minutesAhead: 0,
    refresh: 'rotates',
    exchange: 'works',
    device: 'not-enrolled',
    identityVerification: 'passes',
    identityReviewSeconds: 1,
    identityPhotos: 'accepted',
    identityProvider: 'kuvo',
    creditLine: 5_000_000,
    creditLineState: null,
    creditLineReason: null,
    hasLoans: true,
    automaticDebit: null,
    directedPayment: null,
    zuveriSegment: null,
    preapprovalDays: 30,
    hasUsedPreapproval: false,
    preapprovalAmount: 1_200_000,
    preapprovalProduct: 'CUPO',
    creditDecision: 'CUPO',
    creditDecisionSeconds: 3,
    roleAfterPayment: null,
    notice: null,
    premiumTreatment: null,
    customZuveriTreatment: null,
    isMultiProductCandidate: false,
    pricingSegment: null,
    cashAdvance: 'NOT_ELIGIBLE',
    cashAdvancePayout: 'arrives',
    cashAdvancePayoutSeconds: 2,
    topUp: 'arrives',
    topUpSeconds: 2,
    topUpAnswer: 'whole',
    incentives: ['CUPO'],
    zeroPercentOffer: 'eligible',
    shopAccount: 'ACTIVE',
    purchaseRoad: 'QUICK_PAY',
    purchaseCheck: 'none',
    isPhoneRestricted: false,
    processStream: 'works',
    shopTokenSeconds: 60 * 60,
    marketing: 'OPT_IN',
    savingsStage: 'NOT_STARTED',
    openingDecision: 'COMPLETED',
    openingSeconds: 2,
    openingListedSeconds: 0,
    isBlockedForSavings: false,
    savingsMarketing: 'OPT_OUT',
    savingsStatus: 'ACTIVE',
    transferStatus: 'SUCCEED',
    transferSeconds: 2,
    pocketSeconds: 2,
    keyChange: 'works',
    keyChangeSeconds: 0,
    transferLimit: 10_000_000,
    taxFreeAmount: 0,
    savingsChanges: 'accepted',
    savingsChangeSeconds: 2,
    limitsRequest: 'COMPLETED',
    challenges: [],
    benefitGrant: 'works',
    zelvo: null,
    season: 'RUNNING',
    favoriteProducts: 0,
    hasAddresses: true,
    ...(personas[like] as Persona),
    ...address,
    flags: { ...personas[like]?.flags },
    id,
    like,
  }
  people.set(id, person)
  return person
}

/** A named person starts afresh; anybody else is gone. */
export function resetPerson(id: string) {
  people.delete(id)
  if (personas[id]) add(id, id)
}

export function resetPeople() {
  people.clear()
  for (const id of Object.keys(personas)) add(id, id)
}

/** A domain brings people of its own. */
export function addPersonas(given: Record<string, Persona>) {
  const taken = Object.keys(given).find((name) => name in personas)
  if (taken) throw new Error(`Two domains bring a person named "${taken}"`)
  for (const [name, { nationalId, phone, email }] of Object.entries(given)) {
    const other = [nationalId, phone, email].map(findPerson).find(Boolean)
    if (other) throw new Error(`${name} and ${other.id} have the same national id, phone or e-mail`)
  }
  Object.assign(personas, given)
  resetPeople()
}

resetPeople()
