import { getToggle } from '@kuvo/data-access-feature-toggle'
import { useAuth } from '@kuvo/shared-state'

/** A flag that may differ from client to client; off until the flag service knows better. */
export function useClientToggle(toggleName: string) {
  // Memoised, the flag would be read once.
  'use no memo'
  const { id } = useAuth()
  return getToggle(toggleName, false, { client_id: id || 'unknown' })
}
