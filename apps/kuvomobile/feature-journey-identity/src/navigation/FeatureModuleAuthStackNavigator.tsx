import { AuthRoutes } from '@kuvo/feature-module-auth'
import { EmailVerificationNavigation } from '@kuvo/feature-module-email-verification'
import { createKuvoStackNavigator } from '@kuvo/util-navigation'
import { EnableBiometric } from '../biometrics/EnableBiometric'
import { LegalConsentProvider } from '../consents/LegalConsentContext'
import { DataPolicyTreatment } from '../consents/screens/DataPolicyTreatment'
import { KuvoProductsInfo } from '../consents/screens/KuvoProductsInfo'
import { DataPolicyWebView } from '../legal/DataPolicyWebView'
import { NetworkIssues } from '../login/errors/NetworkIssues'
import { NationalIdLoginProvider } from '../login/NationalIdLoginContext'
import { WelcomePasswordInput } from '../passwords/enter/WelcomePasswordInput'
import { StartScreen } from '../start/StartScreen'
import { AccountCreationStack } from './AccountCreationStack'
import { NationalIdLoginStack } from './NationalIdLoginStack'
import { type ScreenList, screensOf } from './screensOf'

const Stack = createKuvoStackNavigator()

const screens: ScreenList = {
  [AuthRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_START_SCREEN]: () => StartScreen,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_WELCOME_PASSWORD_INPUT]: () => WelcomePasswordInput,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_LOGIN]: () => NationalIdLoginStack,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION]: () => AccountCreationStack,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_KUVO_PRODUCTS_INFO]: () => KuvoProductsInfo,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_DATA_POLICY_TREATMENT]: () => DataPolicyTreatment,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_DATA_POLICY_WEBVIEW]: () => DataPolicyWebView,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_ENABLE_BIOMETRIC]: () => EnableBiometric,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_NETWORK_ISSUES]: () => NetworkIssues,
  [AuthRoutes.FEATURE_MODULE_EMAIL_VERIFICATION]: () => EmailVerificationNavigation,
}

/** The identity journey: all that somebody meets who is neither logged in nor a guest. */
export function FeatureModuleAuthStackNavigator() {
  return (
    <LegalConsentProvider>
      <NationalIdLoginProvider>
        <Stack.Navigator
          initialRouteName={AuthRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_START_SCREEN}
          screenOptions={({ route }) => ({
            headerShown: false,
            // It greets with the start screen’s own landscape.
            animation: route.name === AuthRoutes.FEATURE_MODULE_IDENTITY_WELCOME_PASSWORD_INPUT ? 'fade' : 'default',
          })}
        >
          {screensOf(Stack.Screen, screens)}
        </Stack.Navigator>
      </NationalIdLoginProvider>
    </LegalConsentProvider>
  )
}
