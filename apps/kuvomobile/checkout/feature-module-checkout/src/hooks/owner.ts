import { ampli } from '@kuvo/data-access-analytics'
import { type AuthState, useAuth } from '@kuvo/shared-state'
import { useStore } from 'react-redux'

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

const owners = new WeakMap<object, Owner>()

/** For changes that wait for one another: somebody else may log in meanwhile, and each is meant for who pressed. */
export function useClaims() {
  const store = useStore<StateWithAuth>()
  return {
    claim(change: object) {
      const owner = ownerIn(store.getState())
      owners.set(change, owner)
      return owner
    },
    isTheirs: (change: object) => owners.get(change) === ownerIn(store.getState()),
  }
}
