/*
 * Puts the four screens of the verification into one stack, inside the provider that holds their
 * shared state. Standing above the navigator, the provider lives on while the person moves between
 * screens, so the verification id and the last error are not lost on the way.
 */
import {
  beginsAt,
  createKuvoStackNavigator,
  FeatureModuleEmailVerificationRoutes,
  useKuvoRoute,
} from '@kuvo/util-navigation'
import { EmailVerificationScreens } from '../screens'
import type { EmailVerificationParams } from './EmailVerificationParams'
import { EmailVerificationProvider } from './EmailVerificationProvider'

const { START_EMAIL_VERIFICATION, VALIDATE_EMAIL_OTP, MAX_ATTEMPTS_EMAIL_VERIFICATION, CONTACT_SUPPORT } =
  FeatureModuleEmailVerificationRoutes

const Stack = createKuvoStackNavigator()

/**
 * The screens are given through getComponent, so EmailVerificationScreens is read when a screen is
 * needed and not while this module loads.
 */
export function EmailVerificationNavigation() {
  // Serves as the provider's key: a changed id makes React unmount the old provider and navigator,
  // and with them the earlier verification id, error and status.
  const referenceId = useKuvoRoute<EmailVerificationParams>().params?.referenceId
  return (
    // Another caller's verification starts from the beginning.
    <EmailVerificationProvider key={referenceId}>
      <Stack.Navigator
        initialRouteName={START_EMAIL_VERIFICATION}
        screenLayout={beginsAt(START_EMAIL_VERIFICATION, [CONTACT_SUPPORT])}
        screenOptions={{ headerShown: false }}
      >
        <Stack.Screen
          name={START_EMAIL_VERIFICATION}
          getComponent={() => EmailVerificationScreens.StartEmailVerification}
        />
        <Stack.Screen name={VALIDATE_EMAIL_OTP} getComponent={() => EmailVerificationScreens.ValidateEmailOtp} />
        <Stack.Screen
          name={MAX_ATTEMPTS_EMAIL_VERIFICATION}
          getComponent={() => EmailVerificationScreens.MaxAttemptsEmailVerification}
        />
        <Stack.Screen name={CONTACT_SUPPORT} getComponent={() => EmailVerificationScreens.ContactSupport} />
      </Stack.Navigator>
    </EmailVerificationProvider>
  )
}
