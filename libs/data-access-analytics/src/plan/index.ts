/*
 * Merges the maps of all areas into one plan and derives two things from it: the list of names at
 * runtime and a typed method for each name.
 */
import { accountEvents } from './account'
import { checkoutEvents } from './checkout'
import { creditLineEvents } from './creditLine'
import type { PlanEvent } from './event'
import { identityEvents } from './identity'
import { journeyEvents } from './journeys'
import { marketplaceEvents } from './marketplace'
import { merchantEvents } from './merchants'
import { profileEvents } from './profile'
import { purchaseEvents } from './purchases'
import { qrPaymentEvents } from './qrPayment'
import { repaymentEvents } from './repayment'

/**
 * A key that occurs in two maps silently takes the type of the later one.
 */
const plan = {
  ...accountEvents,
  ...checkoutEvents,
  ...creditLineEvents,
  ...identityEvents,
  ...journeyEvents,
  ...marketplaceEvents,
  ...merchantEvents,
  ...profileEvents,
  ...purchaseEvents,
  ...qrPaymentEvents,
  ...repaymentEvents,
}

type Plan = typeof plan

/**
 * An empty object fits only when no property is required, and then the argument may be omitted. So
 * `selectTryAgain` demands `{ error }`, while `selectGoShop` can be called bare.
 */
type Method<EventProperties> =
  Record<never, never> extends EventProperties
    ? (properties?: EventProperties) => void
    : (properties: EventProperties) => void

export type EventMethods = {
  [Name in keyof Plan]: Plan[Name] extends PlanEvent<infer EventProperties> ? Method<EventProperties> : never
}

export const eventNames = Object.keys(plan)
