/*
 * Gives each outcome of the phone check a function that emits it on the event bus. These are built
 * once, when the module loads, so the hook returns the same object on every render.
 */
import { PhoneValidationEvents } from '@kuvo/feature-identity-verification'
import { EventBusManager } from '@kuvo/util-event-bus'
import type { PhoneValidationEvent } from './PhoneValidationEvent'

/** `origin` names where the event comes from. */
const emitterOf =
  (event: PhoneValidationEvent) =>
  (origin = '') =>
    EventBusManager.emit(event, { origin })

const emitters = {
  emitClose: emitterOf(PhoneValidationEvents.CLOSE_PHONE_VALIDATION),
  emitError: emitterOf(PhoneValidationEvents.PHONE_VALIDATION_ERROR),
  emitSuccess: emitterOf(PhoneValidationEvents.PHONE_VALIDATION_SUCCESS),
  emitStart: emitterOf(PhoneValidationEvents.START_PHONE_VALIDATION),
  emitUserCancel: emitterOf(PhoneValidationEvents.USER_CANCELLED),
}

export const useEmitPhoneValidationEvents = () => emitters
