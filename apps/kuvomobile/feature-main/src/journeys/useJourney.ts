import { useAuth } from '@kuvo/shared-state'

export type Journey = 'identity' | 'guest' | 'authenticated-sas' | 'authenticated-cf'

/** Whose screens the app shows. */
export function useJourney(): Journey {
  const { isGuest, isLoggedIn, isLoggedInAsFC } = useAuth()
  if (isGuest) return 'guest'
  if (!isLoggedIn) return 'identity'
  return isLoggedInAsFC ? 'authenticated-cf' : 'authenticated-sas'
}

/** False until the start has found out whether somebody is logged in. */
export function useIsDecided() {
  const { isGuest, isLoggedIn } = useAuth()
  return isGuest !== undefined || isLoggedIn !== undefined
}
