import { createKuvoStackNavigator, createKuvoTabNavigator, useKuvoRoute } from '@kuvo/util-navigation'
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { withGroups } from './groups'
import { openRoute } from './openRoute'

const PURCHASE = 'FEATURE_JOURNEY_CHECKOUT_PSE'
const SAVINGS = 'FEATURE_MODULE_DEPOSITS_ACCOUNT'
const POCKETS = 'FEATURE_MODULE_DEPOSITS_POCKETS'

function Page() {
  const { name, params } = useKuvoRoute<{ screen?: string } | undefined>()
  return <Text>{[name, params?.screen].join(':')}</Text>
}

const Tabs = createKuvoTabNavigator()
const TabScreens = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="FEATURE_JOURNEY_AUTHENTICATED_HOME" component={Page} />
    <Tabs.Screen name={SAVINGS} component={Page} />
  </Tabs.Navigator>
)
const Journey = createKuvoStackNavigator({ TABS: [SAVINGS], [SAVINGS]: [POCKETS] })
const SaversJourney = () => (
  <Journey.Navigator>
    <Journey.Screen name="TABS" component={TabScreens} />
    {[PURCHASE, `${SAVINGS}_DURING_PURCHASE`, POCKETS].map((name) => (
      <Journey.Screen key={name} name={name} component={Page} />
    ))}
  </Journey.Navigator>
)
const Root = createKuvoStackNavigator()

test.each([
  [SAVINGS, ''],
  [POCKETS, POCKETS],
])('a link to %s opens the savings page, and above a purchase that isn’t over', async (link, tab) => {
  const container = createNavigationContainerRef<ParamListBase>()
  await render(
    <NavigationContainer ref={container}>
      <Root.Navigator>
        <Root.Screen name="FEATURE_JOURNEY_AUTHENTICATED_CF" component={SaversJourney} />
      </Root.Navigator>
    </NavigationContainer>,
  )
  const follow = (screen: string) => act(() => openRoute(container, { names: withGroups(screen) }))
  await follow(link)
  expect(await screen.findByText(`${SAVINGS}:${tab}`)).toBeOnTheScreen()
  await follow(PURCHASE)
  await follow(link)
  expect(await screen.findByText(`${SAVINGS}_DURING_PURCHASE:${tab}`)).toBeOnTheScreen()
  await act(() => container.goBack())
  expect(container.getCurrentRoute()?.name).toBe(PURCHASE)
})
