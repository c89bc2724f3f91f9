import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import {
  beginsAt,
  createKuvoStackNavigator,
  createKuvoTabNavigator,
  toTarget,
  useGoHome,
  useKuvoRoute,
  useReturnToCaller,
} from '.'

const HOME = 'FEATURE_JOURNEY_AUTHENTICATED_HOME'
const container = createNavigationContainerRef<ParamListBase>()
let caller: [stack?: string, screen?: string]

function Page() {
  const goHome = useGoHome()
  const returnToCaller = useReturnToCaller('CHECK')
  return (
    <>
      <Text>{useKuvoRoute().name}</Text>
      <Text onPress={goHome}>go home</Text>
      <Text onPress={() => returnToCaller(...caller)}>return</Text>
    </>
  )
}

const Root = createKuvoStackNavigator()
const Tabs = createKuvoTabNavigator()
const Savings = createKuvoStackNavigator()
const Check = createKuvoStackNavigator()

const SavingsScreens = () => (
  <Savings.Navigator>
    <Savings.Screen name="SAVINGS_START" component={Page} />
    <Savings.Screen name="SAVINGS_LIMITS" component={Page} />
  </Savings.Navigator>
)
const TabScreens = () => (
  <Tabs.Navigator>
    <Tabs.Screen name={HOME} component={Page} />
    <Tabs.Screen name="SAVINGS" component={SavingsScreens} />
  </Tabs.Navigator>
)
const CheckScreens = () => (
  <Check.Navigator>
    <Check.Screen name="CHECK_START" component={Page} />
    <Check.Screen name="CHECK_CODE" component={Page} />
  </Check.Navigator>
)

const App = () => (
  <NavigationContainer ref={container}>
    <Root.Navigator>
      <Root.Screen name="TABS" component={TabScreens} />
      <Root.Screen name="CHECK" component={CheckScreens} />
      <Root.Screen name="OTHER" component={Page} />
      <Root.Screen name="PASSED" component={Page} layout={beginsAt()} />
    </Root.Navigator>
  </NavigationContainer>
)

const routes = () => container.getRootState()?.routes.map(({ name }) => name)
const press = (text: string) => fireEvent.press(screen.getByText(text))

async function openCheck() {
  await render(<App />)
  await act(() => container.navigate('TABS', { screen: 'SAVINGS' }))
  await act(() => container.navigate('CHECK'))
  await act(() => container.navigate('CHECK_CODE'))
}

test.each([
  ['the screen of a stack inside a tab', ['SAVINGS', 'SAVINGS_LIMITS'], 'SAVINGS_LIMITS', ['TABS']],
  ['a stack as it was left', ['SAVINGS'], 'SAVINGS_START', ['TABS']],
  ['a screen that wasn’t open, without the check behind it', ['OTHER'], 'OTHER', ['TABS', 'OTHER']],
  ['the home by its name', [HOME, HOME], HOME, ['TABS']],
  ['the home when the caller named nothing', [], HOME, ['TABS']],
  ['the home when nobody knows the caller', ['NOWHERE'], HOME, ['TABS']],
])('a finished check returns to %s', async (_, target, shown, open) => {
  caller = target as typeof caller
  await openCheck()
  await press('return')
  expect(container.getCurrentRoute()?.name).toBe(shown)
  expect(routes()).toEqual(open)
})

test.each([
  ['the app', undefined, 'PASSED'],
  ['a link', 'zurezova://', HOME],
])('a check that %s opened returns to the middle of something: %#', async (_, link, shown) => {
  caller = ['PASSED']
  await render(<App />)
  await act(() => container.dispatch({ type: 'NAVIGATE', payload: toTarget(['CHECK'], undefined, link) }))
  await press('return')
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe(shown))
})

test('the home is found also when its tabs are not open', async () => {
  await openCheck()
  await act(() => container.reset({ index: 0, routes: [{ name: 'CHECK' }] }))
  await press('go home')
  expect(container.getCurrentRoute()?.name).toBe(HOME)
  expect(routes()).toEqual(['TABS'])
})
