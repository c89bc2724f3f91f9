import type { IdentityVerificationState, SharedState } from '@kuvo/shared-state'
import { useSelector } from 'react-redux'

/** Reads of the running request what a screen needs. */
export const useVerificationProcessSelector = <Selected>(select: (process: IdentityVerificationState) => Selected) =>
  useSelector((state: SharedState) => select(state.identityVerification))
