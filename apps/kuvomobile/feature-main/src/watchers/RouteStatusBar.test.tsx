import { createKuvoStackNavigator } from '@kuvo/util-navigation'
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import { StatusBar } from 'expo-status-bar'
import { iconsOver, type OpenRoutes, RouteStatusBar } from './RouteStatusBar'

jest.mock('expo-status-bar', () => ({ StatusBar: jest.fn(() => null) }))

const open = (...names: string[]) =>
  names.reduceRight<OpenRoutes | undefined>((state, name) => ({ routes: [{ name, state }] }), undefined)

test.each([
  ['before any screen', [], 'dark'],
  ['a journey decides for its screens', ['FEATURE_JOURNEY_GUEST_TAB_NAVIGATOR', 'SOME_TAB'], 'light'],
  ['a screen of its own decides', ['FEATURE_JOURNEY_GUEST_TAB_NAVIGATOR', 'FEATURE_MODULE_MARKETPLACE_MAIN'], 'dark'],
  ['a route without a setting', ['FEATURE_MODULE_SECURE_DEVICE'], 'dark'],
])('%s', (_, names, icons) => expect(iconsOver(open(...names))).toBe(icons))

test('the icons follow the route, from the first one on', async () => {
  const Stack = createKuvoStackNavigator()
  const container = createNavigationContainerRef<ParamListBase>()
  const App = ({ isDecided }: { isDecided: boolean }) => (
    <NavigationContainer ref={container}>
      <RouteStatusBar />
      {isDecided && (
        <Stack.Navigator>
          <Stack.Screen name="FEATURE_JOURNEY_GUEST_HOME" getComponent={() => () => null} />
          <Stack.Screen name="FEATURE_MODULE_PURCHASES" getComponent={() => () => null} />
        </Stack.Navigator>
      )}
    </NavigationContainer>
  )
  const { rerender } = await render(<App isDecided={false} />)
  await rerender(<App isDecided />)
  expect(jest.mocked(StatusBar).mock.lastCall?.[0].style).toBe('light')
  await act(async () => container.navigate('FEATURE_MODULE_PURCHASES'))
  expect(jest.mocked(StatusBar).mock.lastCall?.[0].style).toBe('dark')
})
