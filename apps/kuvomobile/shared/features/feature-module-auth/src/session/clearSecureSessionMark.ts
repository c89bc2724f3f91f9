import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { reported } from '../storage/reported'

/** Left by a run that was killed, the mark would end a new login's session at once. */
export const clearSecureSessionMark = () =>
  reported(undefined, () => AppStorage.removeItem(StorageKeys.SECURE_SESSION_ACTIVE))
