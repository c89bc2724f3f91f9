import { useApolloClient } from '@kuvo/data-access-graphql'
import { useAuth } from '@kuvo/shared-state'
import { useAppDispatch, useAppSelector } from '../state/store'
import { loadAuthenticatedUser } from './loadAuthenticatedUser'

/** How the first load of the person's credit stands, and the way to load it again. */
export function useCreditLoad() {
  const loadStatus = useAppSelector(({ lending }) => lending.loadStatus)
  const { role = '' } = useAuth()
  const gqlClient = useApolloClient()
  const dispatch = useAppDispatch()
  return { loadStatus, reload: () => loadAuthenticatedUser(gqlClient, dispatch, role) }
}
