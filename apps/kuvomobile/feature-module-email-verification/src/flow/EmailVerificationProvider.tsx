/*
 * Holds the state of one email verification and carries out its two steps, sending a code and
 * checking it. The first step stores the verification id that the second sends along with the
 * typed code, so a start must have succeeded before a check can. A Validated answer is written to
 * the Redux store under the caller's reference and leads back to the caller; other answers and
 * failures become a translated error. The screens below read the state and call the steps through
 * the context.
 */
import { AuthModuleUtils } from '@kuvo/feature-module-auth'
import { EmailVerificationStatus } from '@kuvo/shared-bff-util-documents'
import { emailVerificationActions } from '@kuvo/shared-email-verification-state'
import { FeatureModuleEmailVerificationRoutes, useKuvoRoute, useReturnToCaller } from '@kuvo/util-navigation'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { useStartEmailVerification } from '../data/useStartEmailVerification'
import { useValidateEmailVerification } from '../data/useValidateEmailVerification'
import { EmailVerificationContext } from './EmailVerificationContext'
import type { EmailVerificationParams } from './EmailVerificationParams'

const { Validated, WrongCode, Expired, MaxAttemptsReached } = EmailVerificationStatus

/**
 * Validated has no entry because it is handled before the lookup. A status missing from this map
 * is reported as 'not-checked'.
 */
const errorKeys: Partial<Record<EmailVerificationStatus, 'wrong-code' | 'expired' | 'max-attempts'>> = {
  [WrongCode]: 'wrong-code',
  [Expired]: 'expired',
  [MaxAttemptsReached]: 'max-attempts',
}

/** Runs one verification, for the caller whose parameters the route carries. */
export function EmailVerificationProvider({ children }: { children: ReactNode }) {
  const { t } = useTranslation('feature-module-email-verification', { keyPrefix: 'errors' })
  // A route without params leaves these fields undefined instead of throwing. The rest gathers the
  // places to go afterwards, which are not sent to the server.
  const { referenceId, origin, legalEntity, ...targets } = useKuvoRoute<EmailVerificationParams>().params ?? {}
  const { onSuccessStackName = '', onSuccessScreenName = '' } = targets
  const { abortedProcessStackName = '', abortedProcessScreenName = '' } = targets
  const returnToCaller = useReturnToCaller(FeatureModuleEmailVerificationRoutes.EMAIL_VERIFICATION)
  const dispatch = useDispatch()
  const start = useStartEmailVerification()
  const validation = useValidateEmailVerification()
  const [error, setError] = useState<string | null>(null)
  const [status, setStatus] = useState<EmailVerificationStatus | ''>('')
  // The last code that went out: it still counts when asking for another one fails.
  const [emailVerificationId, setEmailVerificationId] = useState('')

  // Whoever has left hears no more of it: neither is the caller told, nor does the screen change.
  const isOpen = useRef(true)
  useEffect(() => {
    // Needed although the ref begins as true: React's Strict Mode runs the cleanup once and then
    // the effect again, and without this line the ref would stay false and good answers would be
    // dropped.
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])

  // Answers true or false instead of throwing, so a screen can decide by the result alone whether
  // to move on. The id is replaced only after the request succeeds, and the old status is cleared
  // with it; a failure leaves both as they were.
  async function startEmailVerificationProcess() {
    setError(null)
    try {
      setEmailVerificationId(await start.mutateAsync({ origin, referenceId, legalEntity }))
      setStatus('')
      return true
    } catch (failure) {
      void AuthModuleUtils.logException(failure, 'Error starting email verification')
      setError(t('not-sent'))
      return false
    }
  }

  async function validateEmail(otp: string) {
    setError(null)
    try {
      const answer = await validation.mutateAsync({ emailVerificationId, otp, legalEntity })
      // The request may outlast the flow: an answer that arrives after unmounting is dropped
      // before it can touch the store or navigate.
      if (!isOpen.current) return undefined
      takeAnswer(answer)
      return answer
    } catch (failure) {
      // Reached by a rejected request, and also by a check without a started verification, which
      // throws before anything is sent. The function then ends without a value, which tells the
      // screen that there is no status.
      void AuthModuleUtils.logException(failure, 'Error validating email verification')
      setError(t('not-checked'))
    }
  }

  function takeAnswer(answer?: EmailVerificationStatus) {
    setStatus(answer ?? '')
    if (answer === Validated) {
      // Only now the caller's id may stand beside a status: an earlier success must not pass for this one.
      dispatch(emailVerificationActions.setReferenceId({ referenceId }))
      dispatch(emailVerificationActions.setStatus({ status: Validated }))
      returnToCaller(onSuccessStackName, onSuccessScreenName)
    } else {
      // WrongCode gives 'wrong-code', while a missing answer or an unmapped status gives
      // 'not-checked', so the person reads some message whenever the code did not pass.
      setError(t((answer && errorKeys[answer]) ?? 'not-checked'))
    }
  }

  // Clears both mutations as well as the local state. The verification id goes too, so a new code
  // has to be sent before another check can succeed.
  function reset() {
    start.reset()
    validation.reset()
    setEmailVerificationId('')
    setError(null)
    setStatus('')
  }

  return (
    <EmailVerificationContext
      value={{
        error,
        status,
        isPending: start.isPending || validation.isPending,
        startEmailVerificationProcess,
        validateEmail,
        reset,
        setError,
        navigationParams: {
          onSuccessStackName,
          onSuccessScreenName,
          abortedProcessStackName,
          abortedProcessScreenName,
        },
      }}
    >
      {children}
    </EmailVerificationContext>
  )
}
