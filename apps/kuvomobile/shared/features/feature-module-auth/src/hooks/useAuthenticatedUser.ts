import { useApolloClient } from '@kuvo/data-access-graphql'
import { authCacheKeys } from '@kuvo/shared-query-cache-keys'
import type { UserRole } from '@kuvo/shared-state'
import { useMutation } from '@tanstack/react-query'
import { useDispatch } from 'react-redux'
import { loadRoleData } from '../login/loadRoleData'
import type { DataWriter } from '../session/configureAuth'
import { assertCurrent, currentSession } from '../session/session'
import { authActions } from '../state/authStore'
import type { AppDispatch } from '../types'

type Role = { role: UserRole; userId: string; isLoggedInAsFC: boolean }

/** Takes the logged-in person into a role: loads its data and hands it to the writers. */
export function useAuthenticatedUser(setClientData: DataWriter, setProspectData: DataWriter) {
  const gqlClient = useApolloClient()
  const dispatch = useDispatch<AppDispatch>()
  return useMutation({
    mutationKey: [...authCacheKeys.all(), 'authenticated-user'],
    mutationFn: async ({ role, userId, isLoggedInAsFC }: Role) => {
      const session = currentSession()
      const writeRoleData = await loadRoleData(gqlClient, role)
      // Somebody else may be logged in by now.
      assertCurrent(session)
      writeRoleData({ setClientData, setProspectData }, dispatch)
      dispatch(authActions.setUserData({ id: userId, role, isLoggedInAsFC }))
    },
  })
}
