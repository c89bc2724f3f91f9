import { AccountCreationRoutes, createKuvoStackNavigator, lazyScreen } from '@kuvo/util-navigation'
import { CreatePassword } from '../passwords/create/CreatePassword'
import { AccountCreationAdditionalDataForm } from '../signup/forms/AccountCreationAdditionalDataForm'
import { AccountCreationCellphoneInput } from '../signup/forms/AccountCreationCellphoneInput'
import { AccountCreationIdentificationInput } from '../signup/forms/AccountCreationIdentificationInput'
import { EmailInput } from '../signup/forms/EmailInput'
import { AccountCreationProvider } from '../signup/journey/AccountCreationProvider'
import { AccountCreationCreationError } from '../signup/status/AccountCreationCreationError'
import { AccountCreationGeneralError } from '../signup/status/AccountCreationGeneralError'
import { AccountCreationLoader } from '../signup/status/AccountCreationLoader'
import { AccountCreationMaxAttemptsReached } from '../signup/status/AccountCreationMaxAttemptsReached'
import { AccountCreationUniqueProfile } from '../signup/status/AccountCreationUniqueProfile'
import { AccountCreationVerifyIdentity } from '../signup/status/AccountCreationVerifyIdentity'
import { type ScreenList, screensOf } from './screensOf'

const Stack = createKuvoStackNavigator()

const AccountCreationOtpConfirmation = lazyScreen(
  () => import('../signup/code/AccountCreationOtpConfirmation'),
  'AccountCreationOtpConfirmation',
)

/** Which one comes next is decided by the server, or by the step before. */
const screens: ScreenList = {
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_CELLPHONE_INPUT]: () => AccountCreationCellphoneInput,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_OTP_CONFIRMATION_CELLPHONE]: () =>
    AccountCreationOtpConfirmation,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_EMAIL_INPUT]: () => EmailInput,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_OTP_CONFIRMATION_EMAIL]: () =>
    AccountCreationOtpConfirmation,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_UNIQUE_PROFILE]: () => AccountCreationUniqueProfile,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_IDENTIFICATION_INPUT]: () =>
    AccountCreationIdentificationInput,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_ADDITIONAL_INFO_FORM]: () =>
    AccountCreationAdditionalDataForm,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_VERIFY_IDENTITY]: () => AccountCreationVerifyIdentity,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_CREATE_PASSWORD]: () => CreatePassword,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_LOADER]: () => AccountCreationLoader,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_MAX_ATTEMPTS_REACHED]: () =>
    AccountCreationMaxAttemptsReached,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_CREATION_ERROR]: () => AccountCreationCreationError,
  [AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_GENERAL_ERROR]: () => AccountCreationGeneralError,
}

export function AccountCreationStack() {
  return (
    <AccountCreationProvider>
      <Stack.Navigator
        initialRouteName={AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_CELLPHONE_INPUT}
        screenOptions={{ headerShown: false }}
      >
        {screensOf(Stack.Screen, screens)}
      </Stack.Navigator>
    </AccountCreationProvider>
  )
}
