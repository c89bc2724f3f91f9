import { AuthRoutes } from '@kuvo/feature-module-auth'
import { createKuvoStackNavigator, lazyScreen, type ScreenLayout } from '@kuvo/util-navigation'
import { whenIdle } from '@kuvo/utils'
import { useEffect } from 'react'
import { LegalConsentProvider } from '../consents/LegalConsentContext'
import { NetworkIssues } from '../login/errors/NetworkIssues'
import { NationalIdLoginProvider } from '../login/NationalIdLoginContext'
import { StartScreen } from '../start/StartScreen'
import { type ScreenList, screensOf } from './screensOf'

const Stack = createKuvoStackNavigator()

const later = () => import('./laterScreens')
const WelcomePasswordInput = lazyScreen(later, 'WelcomePasswordInput')
const NationalIdLoginStack = lazyScreen(later, 'NationalIdLoginStack')
const AccountCreationStack = lazyScreen(later, 'AccountCreationStack')
const KuvoProductsInfo = lazyScreen(later, 'KuvoProductsInfo')
const DataPolicyTreatment = lazyScreen(later, 'DataPolicyTreatment')
const DataPolicyWebView = lazyScreen(later, 'DataPolicyWebView')
const EnableBiometric = lazyScreen(later, 'EnableBiometric')
const EmailVerificationNavigation = lazyScreen(
  () => import('@kuvo/feature-module-email-verification'),
  'EmailVerificationNavigation',
)

const Overlays = lazyScreen(() => import('@kuvo/ui-components'), 'Overlays')

/** What must be there before anything else was read does without sheets and toasts. */
const first: string[] = [
  AuthRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_START_SCREEN,
  AuthRoutes.FEATURE_MODULE_IDENTITY_NETWORK_ISSUES,
]
const withOverlays: ScreenLayout = ({ route, children }) =>
  first.includes(route.name) ? children : <Overlays>{children}</Overlays>

const screens: ScreenList = {
  [AuthRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_START_SCREEN]: () => StartScreen,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_WELCOME_PASSWORD_INPUT]: () => WelcomePasswordInput,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_LOGIN]: () => NationalIdLoginStack,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION]: () => AccountCreationStack,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_KUVO_PRODUCTS_INFO]: () => KuvoProductsInfo,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_DATA_POLICY_TREATMENT]: () => DataPolicyTreatment,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_DATA_POLICY_WEBVIEW]: () => DataPolicyWebView,
  [AuthRoutes.FEATURE_MODULE_IDENTITY_ENABLE_BIOMETRIC]: () => EnableBiometric,
  // It has to be here when nothing can be read any more.
  [AuthRoutes.FEATURE_MODULE_IDENTITY_NETWORK_ISSUES]: () => NetworkIssues,
  [AuthRoutes.FEATURE_MODULE_EMAIL_VERIFICATION]: () => EmailVerificationNavigation,
}

/** The identity journey: all that somebody meets who is neither logged in nor a guest. */
export function FeatureModuleAuthStackNavigator() {
  // Read while the person looks at the start screen.
  useEffect(() => whenIdle(() => void NationalIdLoginStack.read()), [])
  return (
    <LegalConsentProvider>
      <NationalIdLoginProvider>
        <Stack.Navigator
          screenLayout={withOverlays}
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
