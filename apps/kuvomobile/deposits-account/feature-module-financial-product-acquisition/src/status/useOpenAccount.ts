import { authActions, noteHome } from '@kuvo/feature-module-auth'
import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { UserRole, useAuth } from '@kuvo/shared-state'
import { useDispatch } from 'react-redux'

/** From the opening to the account: on the savings page, or on the home that somebody gets with it. */
export function useOpenAccount() {
  const { isLoggedInAsFC, role } = useAuth()
  const dispatch = useDispatch()
  const openSavings = useOpenSavings()
  return () => {
    if (role !== UserRole.LEAD || isLoggedInAsFC) return openSavings()
    void noteHome('savings')
    // All screens go with it, this one too: nothing can come after it.
    dispatch(authActions.setLoggedInAsFC(true))
  }
}
