import { getToggle, QUICK_PAY_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import {
  beginsAt,
  type createKuvoStackNavigator,
  FeatureModuleIdentityPhoneValidationRoutes,
  lazyScreen,
  FeatureJourneyCheckoutRoutes as Routes,
} from '@kuvo/util-navigation'

const screens = () => import('./screens')
const Main = lazyScreen(screens, 'OrchestratorMainWithProvider')
const Pse = lazyScreen(() => import('@kuvo/feature-module-checkout-pse'), 'PseWebViewScreen')
const PhoneValidation = lazyScreen(
  () => import('@kuvo/feature-module-identity-phone-validation'),
  'PhoneValidationStackNavigator',
)
const NonExistingError = lazyScreen(screens, 'NonExistingError')
const SessionExpired = lazyScreen(screens, 'SessionExpired')

/** These belong to something that somebody has begun. */
const fromHome = beginsAt()

/** Purchases and cash advances that the server leads, for the stack of whoever is logged in. */
export function createOrchestratorJourneyScreens({
  Group,
  Screen,
}: Pick<ReturnType<typeof createKuvoStackNavigator>, 'Group' | 'Screen'>) {
  const isFullScreen = getToggle(QUICK_PAY_FEATURE_TOGGLES.CHECKOUT_FULL_SCREEN, false)
  return (
    <Group screenOptions={{ headerShown: false }}>
      <Screen
        name={Routes.FEATURE_JOURNEY_CHECKOUT_MAIN}
        component={Main}
        options={isFullScreen ? { presentation: 'card' } : { presentation: 'transparentModal', animation: 'fade' }}
      />
      <Screen name={Routes.FEATURE_JOURNEY_CHECKOUT_PSE} component={Pse} layout={fromHome} />
      <Screen
        name={FeatureModuleIdentityPhoneValidationRoutes.FEATURE_MODULE_IDENTITY_PHONE_VALIDATION_STARTED}
        component={PhoneValidation}
        layout={fromHome}
        options={{ gestureEnabled: false }}
      />
      <Screen
        name={Routes.FEATURE_JOURNEY_CHECKOUT_NON_EXISTING_ERROR}
        component={NonExistingError}
        layout={fromHome}
      />
      <Screen name={Routes.FEATURE_JOURNEY_CHECKOUT_SESSION_EXPIRED} component={SessionExpired} layout={fromHome} />
    </Group>
  )
}
