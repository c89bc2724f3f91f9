import { useAuth } from '@kuvo/shared-state'
import { maskEmail } from './maskEmail'

/** The address of whoever is logged in, as far as a screen should show it. */
export function useAddress() {
  const { email } = useAuth()
  return email ? maskEmail(email) : undefined
}
