/*
 * Ties optional handlers to the events of a phone check. It listens for all five names whether or
 * not a handler was given, and picks the handler by name when an event arrives.
 */
import { PhoneValidationEvents } from '@kuvo/feature-identity-verification'
import { useEventListener } from '@kuvo/util-event-bus'

const { PHONE_VALIDATION_SUCCESS, PHONE_VALIDATION_ERROR, START_PHONE_VALIDATION } = PhoneValidationEvents
const { CLOSE_PHONE_VALIDATION, USER_CANCELLED } = PhoneValidationEvents

type Handler = (payload: unknown) => void
type Handlers = Partial<Record<'onSuccess' | 'onError' | 'onStart' | 'onClose' | 'onUserCancel', Handler>>

/** Hears what becomes of a phone's check, for as long as the component is there. */
export function usePhoneValidationEvents(handlers: Handlers, isOn = true) {
  const byEvent: Record<string, Handler | undefined> = {
    [PHONE_VALIDATION_SUCCESS]: handlers.onSuccess,
    [PHONE_VALIDATION_ERROR]: handlers.onError,
    [START_PHONE_VALIDATION]: handlers.onStart,
    [CLOSE_PHONE_VALIDATION]: handlers.onClose,
    [USER_CANCELLED]: handlers.onUserCancel,
  }
  // An event without a handler ends in the optional call and does nothing; while isOn is false,
  // every event is dropped here.
  useEventListener(Object.keys(byEvent), (payload, name) => {
    if (isOn) byEvent[name]?.(payload)
  })
}
