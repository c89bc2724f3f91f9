import { NationalIdLoginRoutes } from '@kuvo/feature-module-auth'
import { createKuvoStackNavigator, lazyScreen } from '@kuvo/util-navigation'
import { DataPolicyTreatment } from '../consents/screens/DataPolicyTreatment'
import { NationalIdAccountBlocked } from '../login/errors/NationalIdAccountBlocked'
import { NationalIdAccountWithPasswordBlocked } from '../login/errors/NationalIdAccountWithPasswordBlocked'
import { NationalIdInternalError } from '../login/errors/NationalIdInternalError'
import { NationalIdMaxAttemptsReached } from '../login/errors/NationalIdMaxAttemptsReached'
import { NationalIdInput } from '../login/national-id/NationalIdInput'
import { CreatePassword } from '../passwords/create/CreatePassword'
import { PasswordSetupOnboarding } from '../passwords/create/PasswordSetupOnboarding'
import { UpdatingAccountLoader } from '../passwords/create/UpdatingAccountLoader'
import { PasswordInput } from '../passwords/enter/PasswordInput'
import { LeakedPassword } from '../passwords/reset/LeakedPassword'
import { PasswordResetWhatsapp } from '../passwords/reset/PasswordResetWhatsapp'
import { type ScreenList, screensOf } from './screensOf'

const Stack = createKuvoStackNavigator()

const NationalIdOtpConfirmation = lazyScreen(
  () => import('../login/otp/NationalIdOtpConfirmation'),
  'NationalIdOtpConfirmation',
)

const screens: ScreenList = {
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_INPUT]: () => NationalIdInput,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_DATA_POLICY_TREATMENT]: () => DataPolicyTreatment,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_OTP_CONFIRMATION]: () => NationalIdOtpConfirmation,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_PASSWORD_INPUT]: () => PasswordInput,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_PASSWORD_RESET_WHATSAPP]: () => PasswordResetWhatsapp,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_PASSWORD_SETUP_ONBOARDING]: () => PasswordSetupOnboarding,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_CREATE_PASSWORD]: () => CreatePassword,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_UPDATING_ACCOUNT_LOADER]: () => UpdatingAccountLoader,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_LEAKED_PASSWORD]: () => LeakedPassword,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_MAX_ATTEMPTS_REACHED]: () => NationalIdMaxAttemptsReached,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_ACCOUNT_BLOCKED]: () => NationalIdAccountBlocked,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_ACCOUNT_WITH_PASSWORD_BLOCKED]: () =>
    NationalIdAccountWithPasswordBlocked,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_INTERNAL_ERROR]: () => NationalIdInternalError,
}

export function NationalIdLoginStack() {
  return (
    <Stack.Navigator
      initialRouteName={NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_INPUT}
      screenOptions={{ headerShown: false }}
    >
      {screensOf(Stack.Screen, screens)}
    </Stack.Navigator>
  )
}
