import type { StartIdentityVerificationInput } from '@kuvo/shared-bff-util-documents'
import type { SharedState } from '@kuvo/shared-state'
import { useSelector } from 'react-redux'
import { useStartIdentityVerificationProcess } from '../process/useStartIdentityVerificationProcess'
import type { SecurityVerificationRequest } from './SecurityVerificationRequest'

export function useIdentityVerificationHandler() {
  const { startVerificationProcess } = useStartIdentityVerificationProcess()
  const last = useSelector((state: SharedState) => state.identityVerification)
  return {
    execute: ({ id, type, origin = '', ...request }: SecurityVerificationRequest) =>
      startVerificationProcess({
        referenceId: id,
        type: type as StartIdentityVerificationInput['type'],
        origin,
        originStackNavigator: request.abortedProcessScreenName,
        callbackScreenName: request.onSuccessScreenName,
      }),
    /** The id of a verification is kept only once it has passed. */
    isValidated: (id: string) =>
      last.identityVerificationId !== '' &&
      (last.inputData as Partial<StartIdentityVerificationInput> | undefined)?.referenceId === id,
  }
}
