import { FeatureTogglesProvider, ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, renderHook } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { useCartStructureRework, useDynamicToggle, useDynamicToggleWithConfig } from '.'

const Other = () => null

test('a screen follows its flag when it comes back into focus, and an equal configuration stays the same', async () => {
  ToggleAccessorFactory(FeatureTogglesProvider.STORAGE, { LIVE: 'off' })
  const Stack = createNativeStackNavigator()
  const configurations = new Set<unknown>()
  let navigation: { navigate: (name: string) => void; goBack: () => void } | undefined
  let redraw = () => {}
  function Home(props: { navigation: NonNullable<typeof navigation> }) {
    navigation = props.navigation
    const [, setCount] = useState(0)
    redraw = () => setCount((count) => count + 1)
    const isLive = useDynamicToggle({ toggleName: 'LIVE' })
    configurations.add(useDynamicToggleWithConfig({ toggleName: 'LIVE', defaultValue: { videoId: '' } }))
    return <Text>{isLive ? 'En vivo' : 'Nada por ahora'}</Text>
  }
  const view = await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="HOME" component={Home} />
        <Stack.Screen name="OTHER" component={Other} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await act(() => navigation?.navigate('OTHER'))
  ToggleAccessorFactory(FeatureTogglesProvider.STORAGE, { LIVE: 'on' })
  await act(() => navigation?.goBack())
  expect(view.getByText('En vivo')).toBeOnTheScreen()

  ToggleAccessorFactory(FeatureTogglesProvider.STORAGE, { LIVE: 'off' })
  await act(() => redraw())
  expect(view.getByText('Nada por ahora')).toBeOnTheScreen()
  expect(configurations.size).toBe(1)
})

test('no part of the reworked cart shows without the rework', async () => {
  const accessor = ToggleAccessorFactory(FeatureTogglesProvider.STORAGE).useInstance()
  const config = jest.spyOn(accessor, 'getToggleWithConfig')

  config.mockReturnValue({ enabled: false, navbarRemoval: true })
  const { result, rerender } = await renderHook(() => useCartStructureRework())
  expect(new Set(Object.values(result.current))).toEqual(new Set([false]))

  config.mockReturnValue({ enabled: true, navbarRemoval: true })
  await rerender(undefined)
  expect(result.current).toMatchObject({ isEnabled: true, isNavbarRemovalEnabled: true, isDeleteFlowEnabled: false })
  expect(config).toHaveBeenLastCalledWith('CART_STRUCTURE_REWORK', expect.anything(), { client_id: 'unknown' })
})
