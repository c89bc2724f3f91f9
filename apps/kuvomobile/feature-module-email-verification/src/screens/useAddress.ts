import { useAuth } from '@kuvo/shared-state'
import { MASK_SYMBOL, maskEmail } from '@kuvo/util-text-format'

/** The address of whoever is logged in, as far as a screen should show it: "a•••z@correo.co". */
export function useAddress() {
  const { email } = useAuth()
  return email ? maskEmail(email, 3).replaceAll(MASK_SYMBOL, '•') : undefined
}
