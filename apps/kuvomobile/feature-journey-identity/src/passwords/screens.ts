import { AuthRoutes, NationalIdLoginRoutes } from '@kuvo/feature-module-auth'
import type { ScreenList } from '../navigation/ScreenList'
import { DataPolicyTreatment } from './consents/DataPolicyTreatment'
import { KuvoProductsInfo } from './consents/KuvoProductsInfo'
import { CreatePassword } from './create/CreatePassword'
import { PasswordSetupOnboarding } from './create/PasswordSetupOnboarding'
import { LeakedPassword } from './leaked/LeakedPassword'
import { WelcomePasswordInput } from './welcome/WelcomePasswordInput'

/** Beside the start screen. */
export const passwordScreens: ScreenList = {
  [AuthRoutes.FEATURE_MODULE_IDENTITY_WELCOME_PASSWORD_INPUT]: () => WelcomePasswordInput,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_KUVO_PRODUCTS_INFO]: () => KuvoProductsInfo,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_DATA_POLICY_TREATMENT]: () => DataPolicyTreatment,
}

/** Inside the national-id login. */
export const passwordLoginScreens: ScreenList = {
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_DATA_POLICY_TREATMENT]: () => DataPolicyTreatment,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_PASSWORD_SETUP_ONBOARDING]: () => PasswordSetupOnboarding,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_CREATE_PASSWORD]: () => CreatePassword,
  [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_LEAKED_PASSWORD]: () => LeakedPassword,
}
