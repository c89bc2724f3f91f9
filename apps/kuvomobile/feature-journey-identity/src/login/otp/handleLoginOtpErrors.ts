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
  /** Takes one of the attempts, and tells how many are left. */
  countRefusal: () => number
  openLoginScreen: OpenLoginScreen
  identityTranslator: TFunction<'feature-journey-identity', 'national-id-otp-confirmation'>
}

/**
 * Opens the screen that this refusal has, or gives the message for the code’s field. `isUnchecked`: nobody knows what the
 * provider made of the code.
 */
export function handleLoginOtpErrors({
  failure,
  description,
  countRefusal,
  openLoginScreen,
  identityTranslator: t,
}: Refusal) {
  switch (failure) {
    case 'WRONG_OTP_PHONE_CODE':
      return { errorStr: t('form.otp.errors.wrong', { count: countRefusal() }) }
    case 'NETWORK_FAILED':
    case 'TIMEOUT':
      return { errorStr: t('form.otp.errors.network'), isUnchecked: true }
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
