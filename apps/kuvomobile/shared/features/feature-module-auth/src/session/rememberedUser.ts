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
import { currentSession } from './session'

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

let newcomer: { user: UserInformation; session: number } | undefined

/** Whoever is logging in is remembered once they are in: a login that is closed leaves the start screen as it was. */
export function introduceUser(user: UserInformation, session: number) {
  newcomer = { user, session }
}

const findNewcomer = () => (newcomer?.session === currentSession() ? newcomer : undefined)

export async function rememberNewcomer() {
  const found = findNewcomer()
  newcomer = undefined
  if (found) await logUser(found.user)
}

/** Whether the person who is logged in, or about to be, has a password. */
export const hasPassword = async () => Boolean((findNewcomer()?.user ?? (await getUserInformation()))?.hasPassword)

/** The person has a password from now on. */
export async function notePassword() {
  const found = findNewcomer()
  if (found) found.user = { ...found.user, hasPassword: true }
  else if (remembered.session) await logUser({ ...remembered.session, hasPassword: true })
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
