import type { GqlClient } from '@kuvo/data-access-graphql'
import { AuthModuleUtils } from '@kuvo/feature-module-auth'
import { UserRole } from '@kuvo/shared-state'
import type { Dispatch } from '@reduxjs/toolkit'
import { lendingSlice } from '../state/lendingSlice'
import { setClientData } from './setClientData'
import { setProspectData } from './setProspectData'

/**
 * Reads a person's credit again, as after a payment. It never fails to its caller: what was known stays. The answer is
 * false when the server doesn't have them in this role any more.
 */
export async function loadAuthenticatedUser(
  gqlClient: GqlClient,
  dispatch: Dispatch,
  role: string,
  setLoading?: (isLoading: boolean) => void,
) {
  if (role !== UserRole.CLIENT_USER && role !== UserRole.PREAPPROVED_USER) return true
  dispatch(lendingSlice.actions.retryLoad())
  const writeRoleData = await AuthModuleUtils.loadRoleData(gqlClient, role)
  const isStillInRole = writeRoleData({ setClientData, setProspectData }, dispatch)
  setLoading?.(false)
  return isStillInRole
}
