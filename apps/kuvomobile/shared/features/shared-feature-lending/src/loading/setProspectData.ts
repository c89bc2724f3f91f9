import type { Preapproval } from '@kuvo/shared-state'
import type { Dispatch } from '@reduxjs/toolkit'
import { lendingSlice } from '../state/lendingSlice'

const { updatePreapproval, failLoad } = lendingSlice.actions

/** Takes in a pre-approval as loaded. An empty record stands for a failed load, and leaves what is known. */
export function setProspectData(prospect: Preapproval, dispatch: Dispatch) {
  if (Object.keys(prospect).length === 0) return dispatch(failLoad())
  const [expirationDate = ''] = (prospect.expirationDate ?? '').split('T')
  return dispatch(updatePreapproval({ ...prospect, expirationDate, isPreapprovalUsed: prospect.used }))
}
