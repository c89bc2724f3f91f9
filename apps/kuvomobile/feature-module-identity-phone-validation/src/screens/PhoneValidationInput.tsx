/*
 * Takes the code, has it checked and lets the person ask for another. An accepted code calls
 * finish from the context; after a refusal the screen looks at the messages again, which give the
 * reason and may move the flow to another screen. A request that fails is kept apart from a wrong
 * code. Sending a new code can change the validation id, which later checks then use.
 */
import { useApolloClient } from '@kuvo/data-access-graphql'
import { CodeScreen, useCodeResending } from '@kuvo/feature-identity-verification'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { resendCellphoneOtp } from '../data/resendCellphoneOtp'
import { validateCellphoneOtp } from '../data/validateCellphoneOtp'
import { useEmitPhoneValidationEvents } from '../events/useEmitPhoneValidationEvents'
import { usePhoneValidation } from '../process/PhoneValidationContext'
import { CellphoneValidationProcessStatus, PhoneValidationRejectReason } from '../process/vocabulary'

export const OtpStatus = { IDLE: 'idle', VALIDATING: 'validating', ERROR: 'error', SUCCESS: 'success' } as const
type OtpStatus = (typeof OtpStatus)[keyof typeof OtpStatus]

const { CODE_EXPIRED } = PhoneValidationRejectReason
const SECONDS_BETWEEN_CODES = 60

/** Asks for the code that went to the phone. */
export function PhoneValidationInput() {
  const { t } = useTranslation('feature-module-identity-phone-validation', { keyPrefix: 'input' })
  const gqlClient = useApolloClient()
  const { validationId, setValidationId, standing, lookAgain, finish } = usePhoneValidation()
  const { emitUserCancel } = useEmitPhoneValidationEvents()
  const [code, setCode] = useState('')
  const [status, setStatus] = useState<OtpStatus>(OtpStatus.IDLE)
  const [problem, setProblem] = useState<'wrong' | 'expired' | 'not-checked' | 'not-sent'>()
  const phone = standing?.obfuscatedPhoneNumber

  function fail(reason: typeof problem) {
    setStatus(OtpStatus.ERROR)
    setProblem(reason)
  }

  async function checkCode(otp: string) {
    setStatus(OtpStatus.VALIDATING)
    setProblem(undefined)
    try {
      const answer = await validateCellphoneOtp({ gqlClient, verificationId: validationId, otp })
      if (answer === CellphoneValidationProcessStatus.SUCCESS) {
        // This status still counts as checking, so the screen stays busy until the flow has
        // closed.
        setStatus(OtpStatus.SUCCESS)
        return finish()
      }
      // Why it was refused stands in the messages, and perhaps it was the last try.
      const latest = await lookAgain().catch(() => undefined)
      setCode('')
      // When looking again failed or gave any other reason, the text falls back to 'wrong'.
      fail(latest?.reason === CODE_EXPIRED ? 'expired' : 'wrong')
    } catch {
      // What nobody could check may be right, and stays for another try. Perhaps only the answer was lost.
      fail('not-checked')
      // If the code was right and just the answer got lost, this look brings the standing 'done',
      // and the navigator finishes.
      void lookAgain().catch(() => {})
    }
  }

  const resending = useCodeResending(async () => {
    setCode('')
    setProblem(undefined)
    try {
      // Until a message has named a reference, the validation id stands in for it.
      const referenceId = standing?.referenceId ?? validationId
      const sent = await resendCellphoneOtp({ gqlClient, referenceId, validationProcessId: validationId })
      // Moves the whole flow to the process of the new code; checking it against the earlier id
      // would ask about the wrong one.
      setValidationId(String(sent.validationProcessId))
      setStatus(OtpStatus.IDLE)
      return true
    } catch {
      fail('not-sent')
      return false
    }
  }, SECONDS_BETWEEN_CODES)

  // An expired code lifts the wait: with 40 of the 60 seconds left, the person can still ask for a
  // new one at once.
  return (
    <CodeScreen
      handleOnClose={() => emitUserCancel()}
      description={phone ? t('description', { phone }) : t('description-without-phone')}
      code={code}
      setCode={(typed) => {
        setCode(typed)
        // An empty entry keeps the message, and only typing something new removes it.
        if (typed) setProblem(undefined)
      }}
      checkCode={(typed) => void checkCode(typed)}
      isChecking={status === OtpStatus.VALIDATING || status === OtpStatus.SUCCESS}
      error={problem && t(`errors.${problem}`)}
      resending={{ ...resending, canResend: resending.canResend || problem === 'expired' }}
      submitLabel={t('confirm')}
    />
  )
}
