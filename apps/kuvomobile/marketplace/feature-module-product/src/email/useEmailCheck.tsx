import { useAuth } from '@kuvo/shared-state'
import { EmailValidationModal } from './EmailValidationModal'
import { useAccountEmailValidation } from './useAccountEmailValidation'

/** Who was checked since the app's start: nobody is asked twice. */
const checked = new Set<string>()

/** After a client's first product in the cart, whether the shop can write to them. */
export function useEmailCheck() {
  const { id, isLoggedIn } = useAuth()
  const validation = useAccountEmailValidation()
  return {
    check() {
      if (!isLoggedIn || !id || checked.has(id)) return
      checked.add(id)
      void validation.checkAccount()
    },
    modal: <EmailValidationModal validation={validation} />,
  }
}
