import { beginsAt, createKuvoStackNavigator, FeatureModuleBillPaymentsRoutes as Routes } from '@kuvo/util-navigation'
import { BillPaymentsRoutes } from './BillPaymentsRoutes'
import { InfoMontoTotal } from './screens/InfoMontoTotal/InfoMontoTotal'
import { Onboarding } from './screens/Onboarding/Onboarding'
import { OperatorSelection } from './screens/OperatorSelection/OperatorSelection'
import { PhoneNumberInput } from './screens/PhoneNumberInput/PhoneNumberInput'
import { ProductCatalog } from './screens/ProductCatalog/ProductCatalog'
import { RechargeRepeat } from './screens/RechargeRepeat/RechargeRepeat'
import { RechargeStatus } from './screens/RechargeStatus/RechargeStatus'
import { RechargeSummary } from './screens/RechargeSummary/RechargeSummary'
import { TelephonyHub } from './screens/TelephonyHub/TelephonyHub'

const Stack = createKuvoStackNavigator()

/** Top-ups of phones. A link opens the hub alone: nobody else may fill in a number and an amount. */
export const BillPaymentsNavigator = () => (
  <Stack.Navigator screenLayout={beginsAt(Routes.TELEPHONY_HUB)} screenOptions={{ headerShown: false }}>
    <Stack.Screen name={Routes.TELEPHONY_HUB} getComponent={() => TelephonyHub} />
    <Stack.Screen name={Routes.ONBOARDING} getComponent={() => Onboarding} />
    <Stack.Screen name={Routes.OPERATOR_SELECTION} getComponent={() => OperatorSelection} />
    <Stack.Screen name={Routes.PHONE_NUMBER_INPUT} getComponent={() => PhoneNumberInput} />
    <Stack.Screen name={Routes.PRODUCT_CATALOG} getComponent={() => ProductCatalog} />
    <Stack.Screen name={Routes.RECHARGE_SUMMARY} getComponent={() => RechargeSummary} />
    <Stack.Screen name={BillPaymentsRoutes.RECHARGE_STATUS} getComponent={() => RechargeStatus} />
    <Stack.Screen name={Routes.RECHARGE_REPEAT} getComponent={() => RechargeRepeat} />
    <Stack.Screen
      name={Routes.INFO_MONTO_TOTAL}
      getComponent={() => InfoMontoTotal}
      options={{ presentation: 'transparentModal', animation: 'fade' }}
    />
  </Stack.Navigator>
)
