import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import type { UserRole } from '@kuvo/shared-state'
import { isFinancingCustomer } from '../login/userRecord'
import { reported } from '../storage/reported'

export const LAST_ROLE_KEY = 'auth.last-role'

export const noteRole = (role: UserRole) => reported(undefined, () => AppStorage.setItem(LAST_ROLE_KEY, role))

/**
 * Whether a credit customer comes back, as far as the phone knows before their session is renewed. Where closing the app
 * has ended it, nobody does.
 */
export const isCreditCustomerBack = () =>
  reported(false, async () => {
    const keys = [StorageKeys.USER_IS_LOGGED_IN, StorageKeys.SECURE_SESSION_ACTIVE, LAST_ROLE_KEY]
    const [isLoggedIn, isOver, role] = await Promise.all(keys.map((key) => AppStorage.getItem(key)))
    return isLoggedIn === 'true' && isOver !== 'true' && Boolean(role) && !isFinancingCustomer(role as UserRole)
  })
