/*
 * Derives the union of event names from the values of PhoneValidationEvents.
 */
import type { PhoneValidationEvents } from '@kuvo/feature-identity-verification'

export type PhoneValidationEvent = (typeof PhoneValidationEvents)[keyof typeof PhoneValidationEvents]
