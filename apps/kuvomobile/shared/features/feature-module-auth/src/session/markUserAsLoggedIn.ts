import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { authActions } from '../state/authStore'
import type { AppDispatch } from '../types'
import { rememberNewcomer } from './rememberedUser'
import { currentSession } from './session'

/** Every login ends with this; the root then shows the person's journey. */
export async function markUserAsLoggedIn(dispatch: AppDispatch) {
  const session = currentSession()
  await AppStorage.setItem(StorageKeys.USER_IS_LOGGED_IN, 'true')
  if (session === currentSession()) {
    dispatch(authActions.setLoggedIn(true))
    await rememberNewcomer()
  } else {
    await AppStorage.removeItem(StorageKeys.USER_IS_LOGGED_IN)
  }
}
