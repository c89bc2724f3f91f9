import { AuthRoutes } from '@kuvo/feature-module-auth'
import { EmailVerificationNavigation } from '@kuvo/feature-module-email-verification'
import { EnableBiometric } from '../biometrics/EnableBiometric'
import { DataPolicyWebView } from '../legal/DataPolicyWebView'
import { NetworkIssues } from '../login/errors/NetworkIssues'
import { passwordScreens } from '../passwords/screens'
import { signupScreens } from '../signup/screens'
import { StartScreen } from '../start/StartScreen'
import { NationalIdLoginStack } from './NationalIdLoginStack'
import type { ScreenList } from './ScreenList'

export const journeyScreens = (): ScreenList => ({
  [AuthRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_START_SCREEN]: () => StartScreen,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_LOGIN]: () => NationalIdLoginStack,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_NETWORK_ISSUES]: () => NetworkIssues,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_DATA_POLICY_WEBVIEW]: () => DataPolicyWebView,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_ENABLE_BIOMETRIC]: () => EnableBiometric,
  [AuthRoutes.FEATURE_MODULE_EMAIL_VERIFICATION]: () => EmailVerificationNavigation,
  ...signupScreens,
  ...passwordScreens,
})
