import { randomUUID } from 'node:crypto'
import type { Person } from '../../core/domain.ts'
import { notFound, refusal } from '../../core/errors.ts'
import { stateOf } from '../../core/state.ts'
import { openVerification } from '../identity-verification/verifications.ts'

/** The steps in their order, and who does something in each. */
const kinds = {
  PERSONAL_INFORMATION_SHARING: 'form',
  PERSONAL_INFORMATION_CONFIRMATION: 'form',
  SOFT_IDENTITY_VERIFICATION: 'identity',
  PEP_STATUS_DECLARATION: 'form',
  FOREIGN_ACCOUNT_DECLARATION: 'form',
  AML_VALIDATION: 'check',
  BUREAU_VALIDATION: 'check',
  ECONOMIC_PROFILE_COLLECTION: 'form',
  LOCAL_ADDRESS_COLLECTION: 'form',
  AML_SCORE: 'check',
  HARD_IDENTITY_VERIFICATION: 'identity',
  TERMS_AND_CONDITIONS_ACCEPTANCE: 'form',
  ACCOUNT_CREATION: 'check',
  PHYSICAL_CARD_INFO: 'form',
  PHYSICAL_CARD_DELIVERY_SETUP: 'form',
} as const

export type Step = keyof typeof kinds
export const steps = Object.keys(kinds) as Step[]

export type Status =
  'IN_PROGRESS' | 'ON_HOLD' | 'VALIDATED' | 'COMPLETED' | 'REJECTED' | 'DENIED' | 'FAILED' | 'ABANDONED'

export interface Opening {
  id: string
  status: Status
  step: Step
  answers: Partial<Record<Step, unknown>>
  /** Until then the server works on the step, whether or not anybody asks. */
  busyUntil?: number
  /** From then on the person's account names it. */
  listedAt: number
  /** What it made of the person's stage; another one was set from outside. */
  stage: Person['savingsStage']
}

const places: Record<Person['savingsStage'], [Step, Status] | undefined> = {
  NOT_STARTED: undefined,
  IN_PROGRESS: ['PERSONAL_INFORMATION_SHARING', 'IN_PROGRESS'],
  VALIDATING: ['BUREAU_VALIDATION', 'ON_HOLD'],
  VALIDATED: ['AML_SCORE', 'VALIDATED'],
  CARD_PENDING: ['PHYSICAL_CARD_INFO', 'IN_PROGRESS'],
  ERROR: ['ACCOUNT_CREATION', 'FAILED'],
  ACTIVE: ['PHYSICAL_CARD_DELIVERY_SETUP', 'COMPLETED'],
}

/** The newest last. */
export const openingState = (_: Person) => ({ openings: [] as Opening[] })

const isRunning = ({ status }: Opening) => ['IN_PROGRESS', 'ON_HOLD', 'VALIDATED'].includes(status)

function begin(person: Person, step: Step, status: Status, listedAt = Date.now()) {
  const opening: Opening = { id: randomUUID(), step, status, answers: {}, listedAt, stage: person.savingsStage }
  stateOf(openingState, person).openings.push(opening)
  return opening
}

/** All of a person's openings, as far as they have come by now. */
function openingsOf(person: Person) {
  const { openings } = stateOf(openingState, person)
  const latest = openings.at(-1)
  if (latest) catchUp(latest, person)
  if ((latest?.stage ?? 'NOT_STARTED') !== person.savingsStage) {
    const place = places[person.savingsStage]
    if (place) begin(person, ...place)
    else openings.length = 0
  }
  return openings
}

/** The one that the account names. A new one may take its time to get there. */
export const listedOpening = (person: Person) => openingsOf(person).findLast(({ listedAt }) => listedAt <= Date.now())

/** One person has one opening under way: asked for again, it is the same. */
export function runningOpening(person: Person) {
  const latest = openingsOf(person).at(-1)
  if (latest && (isRunning(latest) || latest.status === 'COMPLETED')) return latest
  const listedAt = Date.now() + person.openingListedSeconds * 1000
  const opening = begin(person, 'PERSONAL_INFORMATION_SHARING', 'IN_PROGRESS', listedAt)
  return moveTo(opening, person, opening.step)
}

export function findOpening(person: Person, id: string) {
  const opening = openingsOf(person).find((each) => each.id === id)
  if (!opening) throw notFound('There is no such process')
  return opening
}

const stageOf = ({ status, step }: Opening): Person['savingsStage'] => {
  if (status === 'COMPLETED') return 'ACTIVE'
  if (status === 'ON_HOLD') return 'VALIDATING'
  if (status === 'VALIDATED') return 'VALIDATED'
  if (status !== 'IN_PROGRESS') return 'NOT_STARTED'
  if (step.startsWith('PHYSICAL_CARD')) return 'CARD_PENDING'
  return kinds[step] === 'check' ? 'VALIDATING' : 'IN_PROGRESS'
}

export function moveTo(opening: Opening, person: Person, step: Step, status: Status = 'IN_PROGRESS') {
  Object.assign(opening, { step, status, busyUntil: undefined })
  opening.stage = stageOf(opening)
  person.savingsStage = opening.stage
  if (status === 'IN_PROGRESS' && kinds[step] === 'check') opening.busyUntil = soon(person)
  if (status === 'IN_PROGRESS' && kinds[step] === 'identity') verifyIdentity(opening, person, step)
  return opening
}

const soon = ({ openingSeconds }: Person) => Date.now() + openingSeconds * 1000

/** Good news waits for its reader, and the process for both. */
export function noteReading(opening: Opening, person: Person) {
  if (opening.status === 'VALIDATED') opening.busyUntil ??= soon(person)
}

const after = (step: Step) => steps[steps.indexOf(step) + 1]

function goOn(opening: Opening, person: Person) {
  const next = after(opening.step)
  if (next) moveTo(opening, person, next)
  else moveTo(opening, person, opening.step, 'COMPLETED')
}

/** What has happened by itself since somebody last asked. */
function catchUp(opening: Opening, person: Person) {
  const { status, step, busyUntil } = opening
  // Whoever looked into it has made up their mind.
  if (status === 'ON_HOLD' && person.openingDecision !== 'ON_HOLD') return decide(opening, person)
  if (!busyUntil || busyUntil > Date.now()) return
  if (status === 'VALIDATED') goOn(opening, person)
  else if (step === 'BUREAU_VALIDATION') decide(opening, person)
  else if (step === 'AML_SCORE') moveTo(opening, person, step, 'VALIDATED')
  else goOn(opening, person)
}

function decide(opening: Opening, person: Person) {
  if (person.openingDecision === 'COMPLETED') goOn(opening, person)
  else moveTo(opening, person, opening.step, person.openingDecision)
}

/** Each depth is a check of its own. Whoever was refused gets another one. */
function verifyIdentity(opening: Opening, person: Person, step: Step) {
  const verification = openVerification(person, 'CF', {
    referenceId: `${opening.id}-${step}`,
    origin: 'DEPOSITS_ACCOUNT_ONBOARDING',
    type: step === 'SOFT_IDENTITY_VERIFICATION' ? 'SOFT' : 'HARD',
  })
  verification.onDecision = (hasPassed) => {
    if (opening.step !== step || opening.status !== 'IN_PROGRESS') return
    if (hasPassed) goOn(opening, person)
    else verifyIdentity(opening, person, step)
  }
}

/** Nobody takes back what was checked already. */
function previousOf(step: Step) {
  const previous = steps[steps.indexOf(step) - 1]
  return previous && kinds[previous] === 'form' ? previous : null
}

export const screenOf = ({ step }: Opening) => ({
  current: step,
  previous: kinds[step] === 'check' ? null : previousOf(step),
  next: after(step) ?? null,
})

export function goBack(opening: Opening, person: Person, wanted: Step) {
  let step: Step | null = opening.step
  while (step && step !== wanted) step = previousOf(step)
  if (opening.status !== 'IN_PROGRESS' || !step) throw refusal('CONFLICT', `Nobody goes back to ${wanted} from here`)
  if (step !== opening.step) moveTo(opening, person, step)
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)

/** Takes a step's answers once; the same ones again change nothing. */
export function answer(opening: Opening, person: Person, step: Step, body: unknown) {
  if (opening.step !== step || opening.status !== 'IN_PROGRESS') {
    if (step in opening.answers && isSame(opening.answers[step], body)) return
    throw refusal('CONFLICT', `The process is at ${opening.step}`)
  }
  if (kinds[step] !== 'form') throw refusal('CONFLICT', `Nobody has anything to answer at ${step}`)
  opening.answers[step] = body
  goOn(opening, person)
}
