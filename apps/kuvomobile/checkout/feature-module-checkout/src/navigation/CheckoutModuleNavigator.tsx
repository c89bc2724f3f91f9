import { makeStyles } from '@kuvo/ui-theme'
import { beginsAt, CheckoutRoutes, createKuvoStackNavigator } from '@kuvo/util-navigation'
import { View, type ViewProps } from 'react-native'
import { CheckoutScreens } from '../CheckoutScreens'
import { AddressManagementStackNavigator } from './AddressManagementStackNavigator'

const Stack = createKuvoStackNavigator()

const {
  FEATURE_MODULE_CHECKOUT_CART_SUMMARY: CART,
  FEATURE_MODULE_CHECKOUT_ACCOUNT_VALIDATION: AFTER_LOGIN,
  FEATURE_MODULE_CHECKOUT_ADDRESS_FLOW: ADDRESSES,
} = CheckoutRoutes

/** What a screen further on shows comes from the cart. A login leads to its own screen as a link would. */
const fromCart = beginsAt(CART, [AFTER_LOGIN, ADDRESSES])

function CheckoutStackNavigator() {
  return (
    <SafeAreaViewContainer bottomPadding={0}>
      <Stack.Navigator initialRouteName={CART} screenOptions={{ headerShown: false }} screenLayout={fromCart}>
        <Stack.Screen name={CART} getComponent={() => CheckoutScreens.CartSummaryScreen} />
        <Stack.Screen
          name={CheckoutRoutes.FEATURE_MODULE_CHECKOUT_PURCHASE_SUMMARY}
          getComponent={() => CheckoutScreens.PurchaseSummaryScreen}
        />
        <Stack.Screen
          name={CheckoutRoutes.FEATURE_MODULE_CHECKOUT_ORIGINATIONS}
          getComponent={() => CheckoutScreens.CartCheckoutScreen}
        />
        <Stack.Screen
          name={CheckoutRoutes.FEATURE_MODULE_CHECKOUT_CART_CHECKOUT}
          getComponent={() => CheckoutScreens.CartCheckoutScreen}
        />
        <Stack.Screen name={AFTER_LOGIN} getComponent={() => CheckoutScreens.AccountValidationScreen} />
        <Stack.Screen name={ADDRESSES} getComponent={() => AddressManagementStackNavigator} />
      </Stack.Navigator>
    </SafeAreaViewContainer>
  )
}

/** From the cart to the payment, as journeys mount it. */
export const CheckoutModuleNavigator = CheckoutStackNavigator

interface SafeAreaViewContainerProps extends ViewProps {
  /** None where each screen keeps clear of the edge by itself. */
  bottomPadding: number
}

const SafeAreaViewContainer = ({ bottomPadding, style, ...rest }: SafeAreaViewContainerProps) => (
  <View {...rest} style={[useStyles().container, { paddingBottom: bottomPadding }, style]} />
)

const useStyles = makeStyles((theme) => ({
  container: { flex: 1, backgroundColor: theme.color.background.neutral.default },
}))
