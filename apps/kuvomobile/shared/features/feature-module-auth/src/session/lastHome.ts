import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { reported } from '../storage/reported'

export const LAST_HOME_KEY = 'auth.last-home'

type Home = 'credit' | 'savings'

export const noteHome = (home: Home) => reported(undefined, () => AppStorage.setItem(LAST_HOME_KEY, home))

/**
 * Whether a credit customer comes back, as far as the phone knows before their session is renewed. Where closing the app
 * has ended it, nobody does.
 */
export const isCreditCustomerBack = () =>
  reported(false, async () => {
    const keys = [StorageKeys.USER_IS_LOGGED_IN, StorageKeys.SECURE_SESSION_ACTIVE, LAST_HOME_KEY]
    const [isLoggedIn, isOver, home] = await Promise.all(keys.map((key) => AppStorage.getItem(key)))
    return isLoggedIn === 'true' && isOver !== 'true' && home === ('credit' satisfies Home)
  })
