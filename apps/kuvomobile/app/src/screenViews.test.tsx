import { type AnalyticsEvent, type AnalyticsPlugin, ampli } from '@kuvo/data-access-analytics'
import { createKuvoStackNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { screenViews } from './screenViews'

jest.mock('./services', () => ({ store: { dispatch: jest.fn(), getState: () => ({}) } }))
jest.mock('@kuvo/feature-main', () => ({ mainActions: { setScreenName: jest.fn() } }))

/** As the real client does: an event waits for its turn, and only then passes the plugins. */
function listen() {
  const sent: unknown[] = []
  const plugins: AnalyticsPlugin[] = []
  let line = Promise.resolve()
  const done = { promise: Promise.resolve() }
  const track = (event_type: string, event_properties?: Record<string, unknown>) => {
    line = line
      .then(() => new Promise((resolve) => setTimeout(resolve, 20)))
      .then(async () => {
        let event: AnalyticsEvent = { event_type, event_properties }
        for (const plugin of plugins) event = (await plugin.execute(event)) as AnalyticsEvent
        sent.push([event.event_type, event.event_properties?.screenName])
      })
    return { promise: line }
  }
  const add = (plugin: AnalyticsPlugin) => {
    plugins.push(plugin)
    return done
  }
  const instance = {
    add,
    track,
    remove: () => done,
    identify: () => done,
    setUserId: () => {},
    getDeviceId: () => undefined,
  }
  ampli.load({ client: { instance } })
  return { sent, settle: () => act(() => line) }
}

function Start() {
  const navigation = useKuvoNavigation()
  const enter = () => {
    ampli.selectLogIn({ screenName: 'START' })
    navigation.navigate('LOGIN')
  }
  return <Text onPress={enter}>Entrar</Text>
}

test('each screen is announced once, and a tap that leads on belongs to the screen it was made on', async () => {
  const { sent, settle } = listen()
  const Stack = createKuvoStackNavigator()
  await render(
    <NavigationContainer {...screenViews}>
      <Stack.Navigator>
        <Stack.Screen name="START" component={Start} />
        <Stack.Screen name="LOGIN">{() => null}</Stack.Screen>
        <Stack.Screen name="FEATURE_MODULE_DEPOSITS_ACCOUNT_DURING_PURCHASE">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await settle()
  await fireEvent.press(screen.getByText('Entrar'))
  await settle()
  await act(() => screenViews.ref.navigate('FEATURE_MODULE_DEPOSITS_ACCOUNT_DURING_PURCHASE'))
  await settle()
  expect(sent).toEqual([
    ['VIEW_SCREEN', 'START'],
    ['SELECT_LOG_IN', 'START'],
    ['VIEW_SCREEN', 'LOGIN'],
    // The same page as among the tabs.
    ['VIEW_SCREEN', 'FEATURE_MODULE_DEPOSITS_ACCOUNT'],
  ])
})
