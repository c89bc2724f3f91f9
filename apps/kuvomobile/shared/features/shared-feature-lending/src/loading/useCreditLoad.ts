import { useApolloClient } from '@kuvo/data-access-graphql'
import { type SharedState, UserRole, useAuth } from '@kuvo/shared-state'
import { useStore } from 'react-redux'
import { useAppDispatch, useAppSelector } from '../state/store'
import { followRole } from './followRole'
import { loadAuthenticatedUser } from './loadAuthenticatedUser'

const rolesWithCredit: unknown[] = [UserRole.CLIENT_USER, UserRole.PREAPPROVED_USER]

/** How the first load of the person's credit stands, and the way to load it again. Others have nothing to load. */
export function useCreditLoad() {
  const loadStatus = useAppSelector(({ lending }) => lending.loadStatus)
  const { role = '' } = useAuth()
  const gqlClient = useApolloClient()
  const dispatch = useAppDispatch()
  const store = useStore<SharedState>()
  return {
    loadStatus: rolesWithCredit.includes(role) ? loadStatus : ('none' as const),
    async reload() {
      const hasPaid = store.getState().lending.isDebtOutdated
      const [isStillInRole] = await Promise.all([
        loadAuthenticatedUser(gqlClient, dispatch, role),
        hasPaid && followRole(gqlClient, store),
      ])
      // Money may also arrive when nobody waits for it any more, as from a shop's counter.
      if (!isStillInRole && !hasPaid) await followRole(gqlClient, store)
    },
  }
}
