import { randomBytes, randomUUID } from 'node:crypto'
import type { Person } from '../../core/domain.ts'
import { badInput, notFound, refusal } from '../../core/errors.ts'
import { stateOf } from '../../core/state.ts'
import { openVerification } from '../identity-verification/verifications.ts'
import { offerMethodsAgain } from '../quick-pay/road.ts'

const PREFIX = 'FEATURE_MODULE_ORIGINATIONS_'

/** What the server is at, on which of the app's screens, and at which step of its own. */
const stages = {
  PRIVACY_POLICY_CO: { screen: 'PRIVACY_POLICY_CO', step: 'ACCEPT_PRIVACY_POLICY_V2_CO' },
  PERSONAL_INFORMATION_CO: { screen: 'PERSONAL_INFORMATION_CO', step: 'PERSONAL_INFORMATION_CO' },
  ID_EXPEDITION_DATE_CO: { screen: 'ID_EXPEDITION_DATE_CO', step: 'CONFIRM_ID_EXPEDITION_CO' },
  PERSONAL_INFORMATION_VALIDATION: { screen: 'PERSONAL_INFORMATION_VALIDATION', step: 'REVIEW_INFORMATION' },
  BASIC_IDENTITY_CO: { screen: 'BASIC_IDENTITY_CO', step: 'VALIDATE_BASIC_IDENTITY_CO' },
  DEVICE_INFORMATION: { screen: 'DEVICE_INFORMATION_CO', step: 'DEVICE_INFORMATION' },
  FRAUD_CHECK_CO: { screen: 'DEVICE_INFORMATION_CO', step: 'FRAUD_CHECK_CO' },
  IDV: { screen: 'IDV', step: 'IDENTITY_VERIFICATION' },
  PRE_APPROVAL_SURVEY_CO: { screen: 'PRE_APPROVAL_SURVEY_CO', step: 'REQUESTED_AMOUNT' },
  UNDERWRITING_PREAPPROVAL_PAGO_CO: { screen: 'PRE_APPROVAL_SURVEY_CO', step: 'UNDERWRITING' },
  PRE_APPROVAL_SUMMARY_INTRO: { screen: 'PRE_APPROVAL_SUMMARY_INTRO', step: 'OFFER' },
  PRE_APPROVAL_SUMMARY_CUPO: { screen: 'PRE_APPROVAL_SUMMARY_CUPO', step: 'OFFER' },
  PRE_APPROVAL_SUMMARY_ZUVERI: { screen: 'PRE_APPROVAL_SUMMARY_ZUVERI', step: 'OFFER' },
  PRE_APPROVAL_SUMMARY_SLD: { screen: 'PRE_APPROVAL_SUMMARY_SLD', step: 'OFFER' },
  REJECTED_CO: { screen: 'REJECTED_SCREEN', step: 'REJECTED' },
  EXPIRED: { screen: 'EXPIRED_APPLICATION', step: 'EXPIRED' },
}

export type Stage = keyof typeof stages

const ends: Stage[] = ['REJECTED_CO', 'EXPIRED']

export interface Application {
  id: string
  token: string
  stage: Stage
  screen: string
  step: string
  lastEvent: string
  changedAt: Date
  birthday?: string
  amount?: number
  loanType: string
  /** Until then somebody looks at it, whether or not the app asks. */
  busyUntil?: number
  /** Its person has learned how it ended. */
  isTold: boolean
}

/** The newest last. */
export const applicationState = (person: Person) => ({
  applications: person.creditDecision === 'EXPIRED' ? [newApplication('EXPIRED')] : [],
})

function newApplication(stage: Stage): Application {
  const token = randomBytes(32).toString('base64url')
  const application = { id: `application-${randomUUID()}`, token, loanType: 'PREAPPROVAL', isTold: false }
  return moveTo(application as Application, stage, 'APPLICATION_CREATED')
}

export function moveTo(application: Application, stage: Stage, lastEvent = `${application.stage}_COMPLETED`) {
  const { screen, step } = stages[stage]
  return Object.assign(application, {
    stage,
    step,
    lastEvent,
    screen: PREFIX + screen,
    changedAt: new Date(),
    busyUntil: undefined,
  })
}

const isRunning = ({ stage, isTold }: Application) => !(ends.includes(stage) && isTold)

/** Somebody who applies again goes on where they were. */
export function runningApplication(person: Person): Application {
  const { applications } = stateOf(applicationState, person)
  const latest = applications.at(-1)
  if (latest && isRunning(latest) && !hasRunOut(latest, person)) return latest
  if (person.role === 'CLIENT_USER') throw refusal('CONFLICT', 'Whoever has a credit line needs no other one')
  const application = newApplication('PRIVACY_POLICY_CO')
  applications.push(application)
  return application
}

const hasRunOut = ({ stage }: Application, { preapprovalDays }: Person) =>
  stage.startsWith('PRE_APPROVAL_SUMMARY') && preapprovalDays < 0

export function findApplication(person: Person, id: string, token: string): Application {
  const application = stateOf(applicationState, person).applications.find((each) => each.id === id)
  if (!application) throw notFound('Application not found')
  if (application.token !== token) throw refusal('FORBIDDEN', 'The token belongs to another application')
  return application
}

/** Each stage is sent from its own screen only. */
export function demandStage(application: Application, ...wanted: Stage[]) {
  if (!wanted.includes(application.stage)) throw refusal('CONFLICT', `The application is at ${application.stage}`)
}

export function sendTo(application: Application, screen: string, person: Person) {
  const stage = (Object.keys(stages) as Stage[]).find((name) => PREFIX + stages[name].screen === screen)
  const decision = stage?.split('PRE_APPROVAL_SUMMARY_')[1]
  if (decision) approve(application, person, decision as Offer)
  else if (stage === 'IDV') verifyIdentity(application, person)
  else if (stage === 'REJECTED_CO') refuse(application, person)
  else if (stage) moveTo(application, stage)
  // Names that the app doesn't know are worth a look too.
  else Object.assign(application, { screen, step: screen, changedAt: new Date() })
  return application
}

/** A stage in which nobody has to do anything but wait. */
export function lookInto(application: Application, stage: Stage, { creditDecisionSeconds }: Person) {
  moveTo(application, stage)
  application.busyUntil = Date.now() + creditDecisionSeconds * 1000
}

/** What has happened by itself since somebody last asked. */
export function catchUp(application: Application, person: Person) {
  if (application.busyUntil && application.busyUntil <= Date.now()) {
    if (application.stage === 'FRAUD_CHECK_CO') verifyIdentity(application, person)
    else decide(application, person)
  }
  if (ends.includes(application.stage)) application.isTold = true
  return application
}

function verifyIdentity(application: Application, person: Person) {
  moveTo(application, 'IDV')
  const verification = openVerification(person, 'SAS', { referenceId: application.id, origin: 'ORIGINATION' })
  verification.onDecision = (hasPassed) => {
    if (application.stage !== 'IDV') return
    if (hasPassed) moveTo(application, 'PRE_APPROVAL_SURVEY_CO')
    else refuse(application, person)
  }
}

/** The most that each kind of credit is for. */
const limits = { INTRO: 600_000, CUPO: 5_000_000, ZUVERI: 10_000_000, SLD: 8_000_000 }

type Offer = keyof typeof limits

function decide(application: Application, person: Person) {
  const decision = person.creditDecision === 'EXPIRED' ? 'CUPO' : person.creditDecision
  if (decision === 'REJECTED') refuse(application, person)
  else approve(application, person, decision)
}

/** The shop promises no instalments any more to whoever can't have them. */
function refuse(application: Application, person: Person) {
  Object.assign(person, { zeroPercentOffer: 'refused' })
  moveTo(application, 'REJECTED_CO')
}

/** An offer is its person's from now on, whenever they come for it. */
function approve(application: Application, person: Person, decision: Offer) {
  const amount = Math.min(application.amount ?? limits[decision], limits[decision])
  Object.assign(application, { amount, loanType: decision })
  Object.assign(person, {
    role: 'PREAPPROVED_USER',
    preapprovalAmount: amount,
    preapprovalProduct: decision === 'SLD' ? 'ZUVERI' : decision,
    preapprovalDays: 30,
    hasUsedPreapproval: false,
    zeroPercentOffer: 'eligible',
  })
  offerMethodsAgain(person)
  moveTo(application, `PRE_APPROVAL_SUMMARY_${decision}`)
}

const DAY = /^\d{4}-\d{2}-\d{2}$/

export function readDay(text: string) {
  const date = new Date(`${text}T00:00:00Z`)
  if (!DAY.test(text) || !date.toJSON()?.startsWith(text)) throw badInput(`"${text}" is no date like 1998-04-30`)
  return date
}

export const yearsAfter = (date: Date, years: number) =>
  new Date(Date.UTC(date.getUTCFullYear() + years, date.getUTCMonth(), date.getUTCDate()))
