import { ampli } from '@kuvo/data-access-analytics'
import { type AuthState, useAuth } from '@kuvo/shared-state'

export type StateWithAuth = { auth: AuthState }
export type Owner = string | undefined

/** The store knows the phone only from a login on. */
const ownerOf = ({ isLoggedIn, id, deviceId }: AuthState): Owner =>
  isLoggedIn ? id : (deviceId ?? ampli.client.getDeviceId())

/** Whose cart and addresses these are: the client's, or the phone's while nobody is logged in. */
export const ownerIn = ({ auth }: StateWithAuth) => ownerOf(auth)

export function useOwner() {
  // Memoised, a phone that isn't known yet would stay so.
  'use no memo'
  return ownerOf(useAuth())
}
