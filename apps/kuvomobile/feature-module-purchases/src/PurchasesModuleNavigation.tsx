import { beginsAt, createKuvoStackNavigator, PurchasesRoutesNavigator } from '@kuvo/util-navigation'
import { PurchasesScreens } from './PurchasesScreens'

const { FEATURE_MODULE_PURCHASES_MAIN, FEATURE_MODULE_PURCHASES_PACKAGE_DETAILS } = PurchasesRoutesNavigator

const Stack = createKuvoStackNavigator()

/** The list, and a parcel of it. A link brings no parcel along, so it leads to the list. */
const PurchasesModuleStackNavigator = () => (
  <Stack.Navigator
    initialRouteName={FEATURE_MODULE_PURCHASES_MAIN}
    screenOptions={{ headerShown: false, gestureEnabled: false }}
    screenLayout={beginsAt(FEATURE_MODULE_PURCHASES_MAIN)}
  >
    <Stack.Screen name={FEATURE_MODULE_PURCHASES_MAIN} getComponent={() => PurchasesScreens.PurchasesScreen} />
    <Stack.Screen
      name={FEATURE_MODULE_PURCHASES_PACKAGE_DETAILS}
      getComponent={() => PurchasesScreens.PackageDetailScreen}
    />
  </Stack.Navigator>
)

export const PurchasesModuleNavigation = { PurchasesModuleStackNavigator, PurchasesRoutesNavigator }
