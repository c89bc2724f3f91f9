import { NationalIdLoginRoutes } from '@kuvo/feature-module-auth'
import { NationalIdAccountBlocked } from '../login/errors/NationalIdAccountBlocked'
import { NationalIdAccountWithPasswordBlocked } from '../login/errors/NationalIdAccountWithPasswordBlocked'
import { NationalIdInternalError } from '../login/errors/NationalIdInternalError'
import { NationalIdMaxAttemptsReached } from '../login/errors/NationalIdMaxAttemptsReached'
import { NationalIdInput } from '../login/national-id/NationalIdInput'
import { NationalIdOtpConfirmation } from '../login/otp/NationalIdOtpConfirmation'
import { PasswordInput } from '../login/password/PasswordInput'
import { PasswordResetWhatsapp } from '../login/password/PasswordResetWhatsapp'
import { UpdatingAccountLoader } from '../login/password/UpdatingAccountLoader'
import { passwordLoginScreens } from '../passwords/screens'
import type { ScreenList } from './ScreenList'

export const loginScreens = (): ScreenList => ({
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_INPUT]: () => NationalIdInput,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_OTP_CONFIRMATION]: () => NationalIdOtpConfirmation,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_PASSWORD_INPUT]: () => PasswordInput,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_PASSWORD_RESET_WHATSAPP]: () => PasswordResetWhatsapp,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_UPDATING_ACCOUNT_LOADER]: () => UpdatingAccountLoader,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_MAX_ATTEMPTS_REACHED]: () => NationalIdMaxAttemptsReached,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_ACCOUNT_BLOCKED]: () => NationalIdAccountBlocked,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_ACCOUNT_WITH_PASSWORD_BLOCKED]: () =>
    NationalIdAccountWithPasswordBlocked,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_INTERNAL_ERROR]: () => NationalIdInternalError,
  ...passwordLoginScreens,
})
