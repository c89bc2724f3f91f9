import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { act, render, screen, waitFor } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Text } from 'react-native'
import { beginsAt, createKuvoStackNavigator, toTarget, useGoHome, useKuvoRoute } from '.'

const container = createNavigationContainerRef<ParamListBase>()
const Page = () => <Text>{useKuvoRoute().name}</Text>

const Root = createKuvoStackNavigator()
const Order = createKuvoStackNavigator()
let hasPaid = false

const OrderScreens = () => (
  <Order.Navigator initialRouteName="CART" screenLayout={beginsAt('CART', hasPaid ? ['RECEIPT'] : [])}>
    <Order.Screen name="CART" component={Page} />
    <Order.Screen name="SUMMARY" component={Page} />
    <Order.Screen name="RECEIPT" component={Page} />
  </Order.Navigator>
)

async function open() {
  await render(
    <NavigationContainer ref={container}>
      <Root.Navigator>
        <Root.Screen name="HOME" component={Page} />
        <Root.Screen name="ORDER" component={OrderScreens} />
        <Root.Screen name="PRIZE" component={Page} layout={beginsAt()} />
      </Root.Navigator>
    </NavigationContainer>,
  )
}

test('a beginning without anything to begin leads on home', async () => {
  const Empty = () => {
    const goHome = useGoHome()
    useEffect(() => goHome(), [])
    return null
  }
  const Check = createKuvoStackNavigator()
  const CheckScreens = () => (
    <Check.Navigator initialRouteName="START" screenLayout={beginsAt('START')}>
      <Check.Screen name="START" component={Empty} />
      <Check.Screen name="PASSED" component={Page} />
    </Check.Navigator>
  )
  await render(
    <NavigationContainer ref={container}>
      <Root.Navigator>
        <Root.Screen name="HOME" component={Page} />
        <Root.Screen name="CHECK" component={CheckScreens} />
      </Root.Navigator>
    </NavigationContainer>,
  )
  await follow('CHECK', 'PASSED')
  await waitFor(() => expect(container.getRootState()).toMatchObject({ routes: [{ name: 'HOME' }] }))
})
const follow = (...names: string[]) =>
  act(() => container.dispatch({ type: 'NAVIGATE', payload: toTarget(names, { amount: '9' }, names.join()) }))

test.each([
  ['a step opens its beginning', false, ['ORDER', 'SUMMARY'], 'CART'],
  ['a step whose matter isn’t there opens the beginning', false, ['ORDER', 'RECEIPT'], 'CART'],
  ['a step whose matter is there opens it', true, ['ORDER', 'RECEIPT'], 'RECEIPT'],
  ['what has no beginning leads home', false, ['PRIZE'], 'HOME'],
])('a link to %s', async (_, isPaid, names, expected) => {
  hasPaid = isPaid
  await open()
  await follow(...names)
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe(expected))
  // Nothing that the link said comes along.
  if (expected === 'CART') expect(container.getCurrentRoute()?.params).toBeUndefined()
})

test('the app itself opens each step, and a link can’t tell another story on one that is open', async () => {
  hasPaid = false
  await open()
  await act(() => container.navigate('ORDER', { screen: 'SUMMARY', params: { amount: 5 } }))
  expect(screen.getByText('SUMMARY')).toBeOnTheScreen()
  await follow('ORDER', 'SUMMARY')
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('CART'))
})
