import { useSyncExternalStore } from 'react'
import {
  getUserInformation,
  removeUserInformation,
  saveUserInformation,
  type UserInformation,
} from '../storage/authStorage'
import { deleteSessionTokens } from '../storage/sessionTokens'
import { forgetBiometrics } from './forgetTokens'

type Remembered = { session?: UserInformation; isLoading: boolean }

let remembered: Remembered = { isLoading: true }
let isRead = false
const listeners = new Set<() => void>()

function set(session: UserInformation | null) {
  const isSomebody = session && (session.userName || session.phoneNumber || session.identification)
  // Nobody, as before: the start screen needn't be drawn anew.
  if (!isSomebody && !remembered.isLoading && !remembered.session) return
  remembered = { session: isSomebody ? session : undefined, isLoading: false }
  for (const listener of listeners) listener()
}

/** At the latest the start screen reads it; read ahead, the screen is drawn only once. */
export async function readRememberedUser() {
  if (isRead) return
  isRead = true
  const session = await getUserInformation()
  // Somebody may have been remembered or forgotten meanwhile.
  if (remembered.isLoading) set(session)
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  void readRememberedUser()
  return () => {
    listeners.delete(listener)
  }
}

/** Remembers a person for the start screen. */
export async function logUser(user: UserInformation) {
  await saveUserInformation(user)
  set(user)
}

/** Forgets the remembered person, and everything that could log them in again. */
export async function forgetUser() {
  set(null)
  await Promise.all([removeUserInformation(), forgetBiometrics(), deleteSessionTokens()])
}

/** The person whom this phone remembers, if any. */
export function useLogUser() {
  const { session, isLoading } = useSyncExternalStore(
    subscribe,
    () => remembered,
    () => remembered,
  )
  return { session, isLoading, logUser, logOut: forgetUser }
}
