import { AUTH_EVENTS } from '../events/AUTH_EVENTS'
import { logEvent } from '../events/log'
import { doLogOut } from '../session/doLogOut'
import type { AppDispatch } from '../types'

type Reason = { description: string; source: string; lastLoginDate: string | null }

/** The logout that nobody asked for: the session can't be renewed any more. */
export function endSession(dispatch: AppDispatch, reason: Reason) {
  void logEvent(AUTH_EVENTS.AUTOMATIC_LOGOUT, reason)
  void dispatch(doLogOut())
}
