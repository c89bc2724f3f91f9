import { type GqlClient, request } from '@kuvo/data-access-graphql'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { AuthModuleUtils } from '@kuvo/feature-module-auth'
import { GetUserRoleDocument } from '@kuvo/shared-bff-util-documents'
import { AUTH_ACTIONS, type SharedState, type UserRole } from '@kuvo/shared-state'
import type { Store } from '@reduxjs/toolkit'
import { lendingSlice } from '../state/lendingSlice'
import { loadAuthenticatedUser } from './loadAuthenticatedUser'

/** A payment may make another kind of client of somebody. */
export async function followRole(gqlClient: GqlClient, { dispatch, getState }: Store<SharedState>) {
  const { id } = getState().auth
  const answer = await request(gqlClient, GetUserRoleDocument, { failure: 'Error fetching the role' }).catch(
    (error) => {
      AppSessionMonitor.captureException(error)
    },
  )
  const role = answer?.getUserRole.role as UserRole | undefined
  const now = getState().auth
  if (!role || role === now.role || id !== now.id) return
  AuthModuleUtils.ignoreRunningLoads()
  dispatch(AUTH_ACTIONS.setRole(role))
  dispatch(lendingSlice.actions.beginAnew())
  await loadAuthenticatedUser(gqlClient, dispatch, role)
}
