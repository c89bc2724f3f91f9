/*
 * Connects the route names of the sign-up to their components, so that a navigator can be built
 * from one list. Each entry is a function that gives the component, not the component itself. A
 * screen that the server or another step names must have its route here, or navigating to it finds
 * nothing.
 */
import { AccountCreationRoutes } from '@kuvo/util-navigation'
import type { ScreenList } from '../navigation/ScreenList'
import { CreatePassword } from '../passwords/create/CreatePassword'
import { AccountCreationOtpConfirmation } from './code/AccountCreationOtpConfirmation'
import { AccountCreationAdditionalDataForm } from './forms/AccountCreationAdditionalDataForm'
import { AccountCreationCellphoneInput } from './forms/AccountCreationCellphoneInput'
import { AccountCreationIdentificationInput } from './forms/AccountCreationIdentificationInput'
import { EmailInput } from './forms/EmailInput'
import { AccountCreationCreationError } from './status/AccountCreationCreationError'
import { AccountCreationGeneralError } from './status/AccountCreationGeneralError'
import { AccountCreationLoader } from './status/AccountCreationLoader'
import { AccountCreationMaxAttemptsReached } from './status/AccountCreationMaxAttemptsReached'
import { AccountCreationUniqueProfile } from './status/AccountCreationUniqueProfile'
import { AccountCreationVerifyIdentity } from './status/AccountCreationVerifyIdentity'

/** The steps of a sign-up. Which one comes next is decided by the server, or by the step before. */
export const accountCreationScreens: ScreenList = {
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_CELLPHONE_INPUT]: () => AccountCreationCellphoneInput,
  // Phone and e-mail codes share one component under two routes, the same two that
  // OTP_CONFIRMATION_SCREEN_ROUTES points to.
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_OTP_CONFIRMATION_CELLPHONE]: () =>
    AccountCreationOtpConfirmation,
  // Unlike the others, this route's key has no ACCOUNT_CREATION in it, so keys can't be put
  // together from a common prefix.
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_EMAIL_INPUT]: () => EmailInput,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_OTP_CONFIRMATION_EMAIL]: () =>
    AccountCreationOtpConfirmation,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_UNIQUE_PROFILE]: () => AccountCreationUniqueProfile,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_IDENTIFICATION_INPUT]: () =>
    AccountCreationIdentificationInput,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_ADDITIONAL_INFO_FORM]: () =>
    AccountCreationAdditionalDataForm,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_VERIFY_IDENTITY]: () => AccountCreationVerifyIdentity,
  // Visited only with a password step; otherwise the check of the details leads straight to the
  // loader.
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_CREATE_PASSWORD]: () => CreatePassword,
  // Opening this one can send the request, so user info and national ID must be in the context
  // before.
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_LOADER]: () => AccountCreationLoader,
  // handleRateLimit also leads here, without waiting for the server.
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_MAX_ATTEMPTS_REACHED]: () =>
    AccountCreationMaxAttemptsReached,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_CREATION_ERROR]: () => AccountCreationCreationError,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_GENERAL_ERROR]: () => AccountCreationGeneralError,
}
