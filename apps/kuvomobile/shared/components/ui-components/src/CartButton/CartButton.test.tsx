import { createKuvoStackNavigator, FeatureModuleCheckoutRoutes, useKuvoRoute } from '@kuvo/util-navigation'
import { NavigationContainer } from '@react-navigation/native'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { CartButton } from './CartButton'

const Stack = createKuvoStackNavigator()
const Shop = () => <CartButton itemQuantity={12} />
const Cart = () => <Text>{JSON.stringify(useKuvoRoute().params)}</Text>

test('the cart opens without a screen-view event of its own', async () => {
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="SHOP" component={Shop} />
        <Stack.Screen name={FeatureModuleCheckoutRoutes.FEATURE_MODULE_CHECKOUT_CART_SUMMARY} component={Cart} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await fireEvent.press(screen.getByText('12'))
  expect(await screen.findByText('{"ampliParams":{"shouldNotFireEvent":true}}')).toBeOnTheScreen()
})

test.each([0, -1])('%i products show no badge', async (itemQuantity) => {
  await render(
    <NavigationContainer>
      <CartButton itemQuantity={itemQuantity} />
    </NavigationContainer>,
  )
  expect(screen.queryByText(String(itemQuantity))).toBeNull()
})
