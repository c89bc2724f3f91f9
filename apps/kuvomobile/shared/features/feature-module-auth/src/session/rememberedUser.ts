import { AppStorage } from '@kuvo/data-access-storage'
import { useSyncExternalStore } from 'react'
import {
  getUserInformation,
  removeUserInformation,
  saveUserInformation,
  type UserInformation,
} from '../storage/authStorage'
import { reported } from '../storage/reported'
import { forgetBiometrics, forgetTokens } from './forgetTokens'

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
  await Promise.all([removeUserInformation(), forgetBiometrics()])
  await forgetTokens()
}

const KNOWN_INSTALLATION = 'auth.known-installation'

/**
 * For a start with nobody logged in. The phone's secure store outlives the app's plain storage, and on an iPhone the
 * app itself: whoever was here before a new installation is forgotten, and so are tokens that a killed login left.
 */
export const forgetLeftovers = () =>
  reported(undefined, async () => {
    if (await AppStorage.getItem(KNOWN_INSTALLATION)) {
      // The start screen needn't wait for that.
      void forgetTokens()
      return
    }
    await forgetUser()
    await AppStorage.setItem(KNOWN_INSTALLATION, 'true')
  })

/** The person whom this phone remembers, if any. */
export function useLogUser() {
  const { session, isLoading } = useSyncExternalStore(
    subscribe,
    () => remembered,
    () => remembered,
  )
  return { session, isLoading, logUser, logOut: forgetUser }
}
