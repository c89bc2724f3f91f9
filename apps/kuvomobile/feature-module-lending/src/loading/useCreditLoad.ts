import { useApolloClient } from '@kuvo/data-access-graphql'
import { UserRole, useAuth } from '@kuvo/shared-state'
import { useAppDispatch, useAppSelector } from '../state/store'
import { loadAuthenticatedUser } from './loadAuthenticatedUser'

const rolesWithCredit: unknown[] = [UserRole.CLIENT_USER, UserRole.PREAPPROVED_USER]

/** How the first load of the person's credit stands, and the way to load it again. Others have nothing to load. */
export function useCreditLoad() {
  const loadStatus = useAppSelector(({ lending }) => lending.loadStatus)
  const { role = '' } = useAuth()
  const gqlClient = useApolloClient()
  const dispatch = useAppDispatch()
  return {
    loadStatus: rolesWithCredit.includes(role) ? loadStatus : ('none' as const),
    reload: () => loadAuthenticatedUser(gqlClient, dispatch, role),
  }
}
