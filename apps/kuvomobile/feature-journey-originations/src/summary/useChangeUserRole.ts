import { AuthModuleHooks } from '@kuvo/feature-module-auth'
import { LendingModuleUtils } from '@kuvo/feature-module-lending'
import { AUTH_ACTIONS, UserRole, useAuth } from '@kuvo/shared-state'
import { snackbar } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'

/** Makes a pre-approved person of whoever is logged in, with the credit that waits for them. */
export function useChangeUserRole() {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'summary' })
  const { id: userId, isLoggedInAsFC } = useAuth()
  const dispatch = useDispatch()
  const { setClientData, setProspectData } = LendingModuleUtils
  const authenticatedUser = AuthModuleHooks.useAuthenticatedUser(setClientData, setProspectData)
  return {
    changeUserRole() {
      if (!userId) throw new Error('User id is not available')
      const role = UserRole.PREAPPROVED_USER
      dispatch(AUTH_ACTIONS.setRole(role))
      authenticatedUser.mutate({ role, userId, isLoggedInAsFC: false })
      // The home of credit customers has no tab for it.
      if (isLoggedInAsFC) snackbar({ description: t('savings'), mustBeSeen: true })
    },
  }
}
