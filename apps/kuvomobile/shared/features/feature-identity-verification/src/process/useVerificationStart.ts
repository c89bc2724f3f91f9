import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import type { LegalEntity, StartIdentityVerificationInput } from '@kuvo/shared-bff-util-documents'
import { useRef, useState } from 'react'
import { IdentityVerificationNotFoundError } from '../data/IdentityVerificationNotFoundError'
import { IdentityVerificationStartStrategy } from '../origin/IdentityVerificationStartStrategy'
import { useIdentityVerificationRequest } from '../state/useIdentityVerificationRequest'
import { begunReferences } from './begunReferences'
import { IDV_EVENTS } from './IDV_EVENTS'
import { useStartIdentityVerification } from './useStartIdentityVerification'
import { useVerifyExistingApplication } from './useVerifyExistingApplication'

const { RESUME, RESUME_WITH_CREATE_FALLBACK } = IdentityVerificationStartStrategy

/** Finds or creates the verification of the request in the store; `onStarted` gets its id. */
export function useVerificationStart(legalEntity: LegalEntity, onStarted: (id: string) => void) {
  const inputData = useIdentityVerificationRequest()
  const creation = useStartIdentityVerification(legalEntity)
  const search = useVerifyExistingApplication(legalEntity)
  const [hasStartFailed, setHasStartFailed] = useState(false)
  // Known at once, while the mutations’ own state comes with the next drawing.
  const isLaunched = useRef(false)

  function fail(error: unknown) {
    AppSessionMonitor.captureException(error)
    isLaunched.current = false
    setHasStartFailed(true)
  }

  function start(id: string) {
    isLaunched.current = false
    onStarted(id)
  }

  const retrieveIdvProcess = (referenceId: string, onFailure = fail) =>
    search.mutate(referenceId, {
      onSuccess: (found) => start(found.getIdentityVerificationByReferenceId.id),
      onError: onFailure,
    })

  const createIdvProcess = (input: StartIdentityVerificationInput) =>
    creation.mutate(input, {
      onSuccess(created) {
        if (!created.identityVerificationId) return fail(new Error('Failed to get identity verification ID'))
        const { identityVerificationId } = created
        AppSessionMonitor.track(IDV_EVENTS.IDV_STARTED, { identityVerificationId })
        start(identityVerificationId)
      },
      onError: fail,
    })

  const resumeIdvProcessWithCreateFallback = (input: StartIdentityVerificationInput) =>
    retrieveIdvProcess(input.referenceId, (error) =>
      error instanceof IdentityVerificationNotFoundError ? createIdvProcess(input) : fail(error),
    )

  async function startIdentityVerification({ idvStartStrategy }: { idvStartStrategy?: string }) {
    if (!inputData?.referenceId || isLaunched.current) return
    const input = inputData as StartIdentityVerificationInput
    isLaunched.current = true
    setHasStartFailed(false)
    if (idvStartStrategy === RESUME) retrieveIdvProcess(input.referenceId)
    else if (idvStartStrategy === RESUME_WITH_CREATE_FALLBACK || (await begunReferences.has(input.referenceId))) {
      resumeIdvProcessWithCreateFallback(input)
    } else createIdvProcess(input)
  }

  return { startIdentityVerification, isPending: creation.isPending || search.isPending, hasStartFailed }
}
