import type { Auth0Failure } from '@kuvo/data-access-identity-provider'
import { NationalIdLoginRoutes } from '@kuvo/feature-module-auth'
import type { TFunction } from 'i18next'
import { AuthAmplitudeErrors, OTP_METHOD } from '../../analytics'
import type { OpenLoginScreen } from '../../navigation/useOpenLoginScreen'

export const attemptsExceeded = {
  error: AuthAmplitudeErrors.ATTEMPTS_LIMIT_EXCEEDED,
  method: OTP_METHOD.CELLPHONE,
  otpMethod: OTP_METHOD.WHATSAPP,
}

type Refusal = {
  failure?: Auth0Failure
  description?: string
  /** How many more codes can be tried. */
  attemptsLeft: number
  openLoginScreen: OpenLoginScreen
  identityTranslator: TFunction<'feature-journey-identity', 'national-id-otp-confirmation'>
}

/** Opens the screen that this refusal has, or gives the message for the code’s field. */
export function handleLoginOtpErrors({
  failure,
  description,
  attemptsLeft,
  openLoginScreen,
  identityTranslator: t,
}: Refusal) {
  switch (failure) {
    case 'WRONG_OTP_PHONE_CODE':
      return { errorStr: t('form.otp.errors.wrong', { count: attemptsLeft }) }
    case 'NETWORK_FAILED':
    case 'TIMEOUT':
      return { errorStr: t('form.otp.errors.network') }
    case 'TOO_MANY_REQUESTS':
      return { errorStr: t('form.otp.errors.too-many-requests') }
    case 'MAX_OTP_ATTEMPTS_REACHED':
      openLoginScreen(NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_MAX_ATTEMPTS_REACHED, attemptsExceeded)
      break
    case 'ACCOUNT_BLOCKED':
      openLoginScreen(NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_ACCOUNT_BLOCKED, {
        error: AuthAmplitudeErrors.IS_ACCOUNT_BLOCKED,
      })
      break
    default:
      openLoginScreen(NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_INTERNAL_ERROR, { error: description })
  }
  return { errorStr: '' }
}
