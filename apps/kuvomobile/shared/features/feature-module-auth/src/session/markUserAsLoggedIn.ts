import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { authActions } from '../state/authStore'
import { reported } from '../storage/reported'
import type { AppDispatch } from '../types'
import { rememberNewcomer } from './rememberedUser'
import { currentSession } from './session'

/** Every login ends with this; the root then shows the person's journey. */
export async function markUserAsLoggedIn(dispatch: AppDispatch) {
  const session = currentSession()
  await AppStorage.setItem(StorageKeys.USER_IS_LOGGED_IN, 'true')
  // First of all, so that whoever closes the app at once is known at its next start.
  if (session === currentSession()) await reported(undefined, rememberNewcomer)
  if (session === currentSession()) dispatch(authActions.setLoggedIn(true))
  else await AppStorage.removeItem(StorageKeys.USER_IS_LOGGED_IN)
}
