import { ToastProvider } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { AddressManagementFlowRoutes, beginsAt, createKuvoStackNavigator } from '@kuvo/util-navigation'
import { View } from 'react-native'
import { CheckoutScreens } from '../CheckoutScreens'

const { FEATURE_MODULE_CHECKOUT_ADDRESS_MANAGEMENT: LIST, FEATURE_MODULE_CHECKOUT_ADDRESS_MANAGEMENT_FORM: FORM } =
  AddressManagementFlowRoutes

const Stack = createKuvoStackNavigator()

const fromList = beginsAt(LIST)

/** Choosing, adding and changing addresses, with notices of its own. */
export const AddressManagementStackNavigator = () => (
  <View style={useStyles().container}>
    <ToastProvider>
      <Stack.Navigator
        initialRouteName={LIST}
        screenLayout={fromList}
        screenOptions={{
          headerShown: false,
          gestureEnabled: true,
          gestureDirection: 'horizontal',
          animation: 'slide_from_right',
        }}
      >
        <Stack.Screen
          name={LIST}
          getComponent={() => CheckoutScreens.AddressManagementScreen}
          initialParams={{ ampliParams: { shouldNotFireEvent: true } }}
        />
        <Stack.Screen name={FORM} getComponent={() => CheckoutScreens.AddressManagementFormScreen} />
      </Stack.Navigator>
    </ToastProvider>
  </View>
)

const useStyles = makeStyles((theme) => ({
  container: { flex: 1, backgroundColor: theme.color.background.neutral.weakest },
}))
