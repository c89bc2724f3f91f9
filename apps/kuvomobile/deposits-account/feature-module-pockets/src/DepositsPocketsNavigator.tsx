import { DepositsModuleComponents } from '@kuvo/feature-module-account-information'
import {
  beginsAt,
  createKuvoStackNavigator,
  FeatureModuleDepositsPocketsRoutes as Routes,
  useKuvoNavigation,
  useKuvoRoute,
} from '@kuvo/util-navigation'
import { useEffect, useEffectEvent } from 'react'
import { PocketsProvider } from './flow/PocketsContext'
import { Header } from './layout/Header'
import { useLeaveToPockets } from './layout/useLeaveToPockets'
import { Screens } from './Screens'

const Stack = createKuvoStackNavigator()

/** Where the stack begins for whoever named none of its screens, or one in the middle of something. */
const ENTRANCE = 'FEATURE_MODULE_DEPOSITS_POCKETS_ENTRANCE'

/** All of them are on the savings page. */
function Entrance() {
  const leave = useEffectEvent(useLeaveToPockets())
  useEffect(() => {
    // A stack that is just coming up would put its first state over a step that is taken at once.
    const timer = setTimeout(leave)
    return () => clearTimeout(timer)
  }, [])
  return null
}

/** Routes without a screen lead to the pocket that they are about. */
function ToPocket() {
  const { pocketId } = useKuvoRoute<{ pocketId?: string } | undefined>().params ?? {}
  const navigation = useKuvoNavigation()
  const lead = useEffectEvent(() =>
    pocketId ? navigation.replace(Routes.POCKET_DETAIL, { pocketId }) : navigation.replace(ENTRANCE),
  )
  useEffect(() => {
    const timer = setTimeout(lead)
    return () => clearTimeout(timer)
  }, [])
  return null
}

const openToLinks = [
  Routes.POCKET_DETAIL,
  Routes.CREATE_POCKET_CATEGORY,
  Routes.POCKETS_FAQS,
  Routes.POCKET_YIELD,
  Routes.LOCK_POCKET_CONFIRMATION,
  Routes.DELETE_POCKET_CONFIRMATION,
]

/** One pocket and its steps. All of them together are a tab of the savings page. */
export const DepositsPocketsNavigator = () => (
  <DepositsModuleComponents.WithAccount>
    <PocketsProvider>
      <Stack.Navigator
        initialRouteName={ENTRANCE}
        screenLayout={beginsAt(ENTRANCE, openToLinks)}
        screenOptions={{
          headerTransparent: true,
          headerShadowVisible: false,
          headerBackVisible: false,
          headerTitleAlign: 'center',
          headerLeft: () => <Header.Left />,
          headerTitle: () => <Header.Title />,
          headerRight: () => <Header.Right />,
        }}
      >
        <Stack.Screen name={ENTRANCE} component={Entrance} options={{ headerShown: false }} />
        <Stack.Screen name={Routes.POCKET_DETAIL} getComponent={() => Screens.PocketDetails} />
        <Stack.Screen name={Routes.POCKET_DEPOSIT_AMOUNT} getComponent={() => Screens.PocketDeposit} />
        <Stack.Screen name={Routes.POCKET_WITHDRAW_AMOUNT} getComponent={() => Screens.PocketWithdraw} />
        <Stack.Screen name={Routes.CREATE_POCKET_CATEGORY} getComponent={() => Screens.CreatePocketCategory} />
        <Stack.Screen name={Routes.CREATE_POCKET_NAME} getComponent={() => Screens.CreatePocketName} />
        <Stack.Screen name={Routes.CREATE_POCKET_AMOUNT} getComponent={() => Screens.CreatePocketAmount} />
        <Stack.Screen name={Routes.EDIT_POCKET_CATEGORY} getComponent={() => Screens.EditPocketCategory} />
        <Stack.Screen name={Routes.EDIT_POCKET_NAME} getComponent={() => Screens.EditPocketName} />
        <Stack.Screen name={Routes.POCKETS_FAQS} getComponent={() => Screens.PocketsFaqs} />
        <Stack.Group screenOptions={{ headerShown: false }}>
          <Stack.Screen name={Routes.CREATE_POCKET_STATUS} getComponent={() => Screens.CreatePocketStatus} />
          <Stack.Screen name={Routes.CREATE_POCKET_FEEDBACK} getComponent={() => Screens.CreatePocketFeedback} />
          <Stack.Screen name={Routes.POCKET_YIELD} component={ToPocket} />
          <Stack.Screen name={Routes.LOCK_POCKET_CONFIRMATION} component={ToPocket} />
          <Stack.Screen name={Routes.DELETE_POCKET_CONFIRMATION} component={ToPocket} />
        </Stack.Group>
        <Stack.Group screenOptions={{ headerShown: false, presentation: 'transparentModal', animation: 'fade' }}>
          <Stack.Screen name={Routes.POCKET_SETTINGS} getComponent={() => Screens.PocketSettings} />
          <Stack.Screen name={Routes.ONBOARDING} getComponent={() => Screens.PocketsOnboarding} />
        </Stack.Group>
      </Stack.Navigator>
    </PocketsProvider>
  </DepositsModuleComponents.WithAccount>
)
