/*
 * Keeps the sign-ups in memory and moves them from screen to screen. `startJourney` creates one
 * and sends the phone code, `demandScreen` guards each step, and `checkCode` and the resolvers
 * move it on through `goTo`. Journeys are changed in place, so whoever holds one sees its current
 * state.
 */
import { createHash, randomBytes, randomUUID } from 'node:crypto'
import { carry } from '../../core/caller.ts'
import { notFound, refusal } from '../../core/errors.ts'
import { Codes } from '../../core/inbox.ts'
import { withoutCountry } from '../../core/people.ts'
import type { Person } from '../../core/person.ts'

const PREFIX = 'FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION'

export const Screen = {
  phoneCode: `${PREFIX}_OTP_CONFIRMATION_CELLPHONE`,
  email: 'FEATURE_MODULE_IDENTITY_EMAIL_INPUT',
  emailCode: `${PREFIX}_OTP_CONFIRMATION_EMAIL`,
  uniqueProfile: `${PREFIX}_UNIQUE_PROFILE`,
  maxAttempts: `${PREFIX}_MAX_ATTEMPTS_REACHED`,
  creationError: `${PREFIX}_CREATION_ERROR`,
  home: 'FEATURE_JOURNEY_AUTHENTICATED_HOME',
} as const

type Status = 'IN_PROGRESS' | 'CREATING_USER' | 'COMPLETED' | 'FAILED'

/** One sign-up: which screen comes next is decided here. */
export interface Journey {
  id: string
  secret: string
  isSecretUsed: boolean
  includesPassword: boolean
  phone: string
  email: string
  screen: string
  status: Status
  updatedAt: string
  /** How often the app has asked since the user was requested. */
  checks: number
  /**
   * Unset until the user is requested, and still unset afterwards if the person couldn't be
   * created.
   */
  person?: Person
}

const journeys = new Map<string, Journey>()
const codes = new Codes()

export function startJourney(phoneNumber: string, includesPassword: boolean): Journey {
  const journey: Journey = {
    id: randomUUID(),
    secret: randomBytes(32).toString('base64url'),
    isSecretUsed: false,
    includesPassword,
    phone: withoutCountry(phoneNumber),
    email: '',
    screen: Screen.phoneCode,
    status: 'IN_PROGRESS',
    updatedAt: new Date().toISOString(),
    checks: 0,
  }
  journeys.set(journey.id, journey)
  carry(journey.id, journey.phone)
  // The first code goes out with the start, which is why a journey begins at the phone code
  // screen.
  sendPhoneCode(journey)
  return journey
}

export function findJourney(id: string): Journey {
  const journey = journeys.get(id)
  if (!journey) throw notFound('Account creation journey not found')
  return journey
}

/** The running sign-up of a phone number. */
export const journeyOf = (phone: string) =>
  [...journeys.values()].findLast((journey) => journey.phone === withoutCountry(phone))

/**
 * Being at one of the given screens is enough; otherwise the caller gets a CONFLICT that names the
 * current one.
 */
export function demandScreen(journey: Journey, ...screens: string[]) {
  if (!screens.includes(journey.screen)) throw refusal('CONFLICT', `The journey is at ${journey.screen}`)
}

/** Also a screen that stays the same is news: the app sees it by its time. */
export function goTo(journey: Journey, screen: string, status: Status = 'IN_PROGRESS') {
  // A call without a status puts the journey back to IN_PROGRESS, even one that was completed or
  // failed.
  Object.assign(journey, { screen, status, updatedAt: new Date().toISOString() })
}

/**
 * The kind is part of the key, so the phone code and the e-mail code of one journey are checked
 * apart from each other.
 */
export const sendPhoneCode = ({ id, phone }: Journey) => codes.send(`${id} phone`, { to: phone, channel: 'whatsapp' })

export const sendEmailCode = ({ id, email }: Journey) => codes.send(`${id} email`, { to: email, channel: 'email' })

export function checkCode(journey: Journey, kind: 'phone' | 'email', otp: string, next: string) {
  const check = codes.check(`${journey.id} ${kind}`, otp)
  // Three outcomes: a right code leads to `next`, too many attempts lead to their own screen, and
  // any other result goes to the current screen again, which renews `updatedAt`.
  if (check === 'right') goTo(journey, next)
  else goTo(journey, check === 'too-many-attempts' ? Screen.maxAttempts : journey.screen)
}

export const hashedSecretOf = ({ secret }: Journey) => createHash('sha256').update(secret).digest('hex')
