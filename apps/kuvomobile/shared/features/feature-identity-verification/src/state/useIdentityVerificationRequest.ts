import type { StartIdentityVerificationInput } from '@kuvo/shared-bff-util-documents'
import type { SharedState } from '@kuvo/shared-state'
import { useSelector } from 'react-redux'

/** What the running verification is about. */
export const useIdentityVerificationRequest = () =>
  useSelector((state: SharedState) => state.identityVerification.inputData) as
    | Partial<StartIdentityVerificationInput>
    | undefined
