import { SnackbarProvider } from '@kuvo/ui-kit'
import { createKuvoStackNavigator, useKuvoRoute } from '@kuvo/util-navigation'
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { render } from '@testing-library/react-native'
import { type ComponentType, Fragment, type ReactNode } from 'react'
import { Text } from 'react-native'
import { type AppOptions, appAround } from './appAround'

interface ScreenOptions extends AppOptions {
  /** The screen's own route, where its name matters, and what it is opened with. */
  route?: string
  params?: object
  /** Other routes of the app. The first one lies beneath the screen; `Place` stands for a screen that isn't tested. */
  others?: Record<string, ComponentType>
  /** What the screen's feature needs around it. */
  Wrapper?: ComponentType<{ children: ReactNode }>
}

/** A screen that shows no more than the name of its route. */
export const Place = () => <Text>{useKuvoRoute().name}</Text>

const Stack = createKuvoStackNavigator()

/** Opens a screen or a navigator as the app would, in front of a `fakeServer`. `place()` tells where the person is. */
export async function renderScreen(
  Screen: ComponentType,
  { route = 'SCREEN', params, others = { BEFORE: Place }, Wrapper = Fragment, ...options }: ScreenOptions = {},
) {
  const app = appAround(options)
  const navigation = createNavigationContainerRef<ParamListBase>()
  const routes = [
    ...Object.keys(others)
      .slice(0, 1)
      .map((name) => ({ name })),
    { name: route, params },
  ]
  const view = await render(
    <Wrapper>
      <NavigationContainer ref={navigation} initialState={{ index: routes.length - 1, routes }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name={route} component={Screen} />
          {Object.entries(others).map(([name, component]) => (
            <Stack.Screen key={name} name={name} component={component} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
      <SnackbarProvider />
    </Wrapper>,
    { wrapper: app.wrapper },
  )
  return { ...view, ...app, navigation, place: () => navigation.getCurrentRoute()?.name }
}
