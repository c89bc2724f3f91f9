import { AuthModuleUtils } from '@kuvo/feature-module-auth'
import type { Dispatch } from '@reduxjs/toolkit'
import { lendingSlice } from '../state/lendingSlice'

/** Money has moved, or may have: nobody is asked for it again before the debt has been loaded anew. */
export function outdateDebt(dispatch: Dispatch) {
  AuthModuleUtils.ignoreRunningLoads()
  dispatch(lendingSlice.actions.outdateDebt())
}
