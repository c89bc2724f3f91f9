import { getToggle, QUICK_PAY_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import {
  beginsAt,
  type createKuvoStackNavigator,
  lazyScreen,
  FeatureJourneyCheckoutRoutes as Routes,
} from '@kuvo/util-navigation'

const screens = () => import('./screens')
const Main = lazyScreen(screens, 'OrchestratorMainWithProvider')
const Pse = lazyScreen(() => import('@kuvo/feature-module-checkout-pse'), 'PseWebViewScreen')
const NonExistingError = lazyScreen(screens, 'NonExistingError')
const SessionExpired = lazyScreen(screens, 'SessionExpired')

/** The bank's page belongs to a payment that somebody has begun. */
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
      <Screen name={Routes.FEATURE_JOURNEY_CHECKOUT_NON_EXISTING_ERROR} component={NonExistingError} />
      <Screen name={Routes.FEATURE_JOURNEY_CHECKOUT_SESSION_EXPIRED} component={SessionExpired} />
    </Group>
  )
}
