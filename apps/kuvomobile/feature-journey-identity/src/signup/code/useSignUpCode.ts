/*
 * Runs the code step for either recipient: it keeps the typed code, asks for another one, hands it
 * over for validation and leads back to correct the address. The addresses and the state of the
 * check live in the shared context, while the code and the count of attempts are local.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { useCodeResending } from '@kuvo/feature-identity-verification'
import { AccountCreationRecipient } from '@kuvo/shared-bff-util-documents'
import { AccountCreationRoutes, useKuvoRoute } from '@kuvo/util-navigation'
import { useEffect, useState } from 'react'
import { FlOW_INFO, OTP_METHOD } from '../../analytics'
import { useAccountCreationContext } from '../journey/AccountCreationContext'
import { useAccountCreation } from '../journey/useAccountCreation'

const SECONDS_BETWEEN_CODES = 60

/** The code that went to the new customer's phone or e-mail. */
export function useSignUpCode() {
  const { name: screenName, params } = useKuvoRoute<{ recipient?: AccountCreationRecipient } | undefined>()
  const { phoneNumber, email, codeCheck, setCodeCheck, setIsLoading, setIsPollingActive } = useAccountCreationContext()
  const { sendOtpForAccountCreation, validateOtpForAccountCreation, redirectToAccountCreationScreen } =
    useAccountCreation()
  const [code, setCode] = useState('')
  const [attemptNumber, setAttemptNumber] = useState(1)

  const isEmailScreen =
    screenName === AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_OTP_CONFIRMATION_EMAIL
  // A recipient in the params wins over the screen's name. Without one, only the e-mail screen
  // means e-mail, and any other means phone.
  const recipient =
    params?.recipient ?? (isEmailScreen ? AccountCreationRecipient.Email : AccountCreationRecipient.Phone)
  const isEmail = recipient === AccountCreationRecipient.Email
  const address = isEmail ? email : phoneNumber

  // Empties the field for the next try. It runs when the check changes to wrong, not at each
  // render while it stays so.
  useEffect(() => {
    if (codeCheck === 'wrong') setCode('')
  }, [codeCheck])

  const resending = useCodeResending(handleResendCode, SECONDS_BETWEEN_CODES)

  async function handleResendCode() {
    if (!address) throw new Error('No recipient found')
    // Recorded before the sending, so attempts that fail count too: the first resend reports 1,
    // the next one 2.
    ampli.selectRequestOtp({
      screenName,
      flow: FlOW_INFO.REGISTER,
      method: isEmail ? OTP_METHOD.EMAIL : OTP_METHOD.CELLPHONE,
      otpMethod: isEmail ? OTP_METHOD.EMAIL : OTP_METHOD.WHATSAPP,
      enteredPhoneNumber: isEmail ? '' : phoneNumber,
      enteredEmail: isEmail ? email : '',
      attemptNumber: String(attemptNumber),
    })
    setAttemptNumber(attemptNumber + 1)
    // Null from the sender means that no code went out.
    return (await sendOtpForAccountCreation(recipient, address)) !== null
  }

  /** To correct the number or the address. */
  function handleGoBack() {
    // The context outlives this screen, so a poll left active could move the journey on while the
    // address is being corrected.
    setIsPollingActive(false)
    setIsLoading(false)
    setCodeCheck('none')
    setAttemptNumber(1)
    if (isEmail) {
      redirectToAccountCreationScreen(AccountCreationRoutes.FEATURE_MODULE_IDENTITY_EMAIL_INPUT, { isRegister: true })
    } else {
      redirectToAccountCreationScreen(AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_CELLPHONE_INPUT)
    }
  }

  return {
    isEmail,
    address,
    code,
    setCode,
    // Takes the typed text as an argument, because a code just set in state can't be read before
    // the next render.
    checkCode: (typed: string) => validateOtpForAccountCreation(recipient, typed),
    resending,
    handleGoBack,
  }
}
