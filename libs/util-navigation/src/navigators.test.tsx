import { settled } from '@kuvo/util-fake-server'
import { NavigationContainer, type ParamListBase, useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Text } from 'react-native'
import { createKuvoStackNavigator, useKuvoNavigation, useKuvoRoute } from '.'
import { coveredScreens } from './coveredScreens.web'

type Navigation = NativeStackNavigationProp<ParamListBase>
let navigation: Navigation
let params: unknown
const drawn: string[] = []
const ended: string[] = []

function Screen() {
  const route = useKuvoRoute()
  const current = useKuvoNavigation()
  expect(current).toBe(useNavigation())
  drawn.push(route.name)
  useEffect(() => () => void ended.push(route.name), [route.name])
  if (current.isFocused()) {
    navigation = current
    params = route.params
  }
  return <Text>{route.name}</Text>
}

const Root = createKuvoStackNavigator({ GROUP: ['SECOND'], PAGE: ['POCKETS'] })
const Group = createKuvoStackNavigator()
const GroupScreens = () => (
  <Group.Navigator>
    <Group.Screen name="FIRST" component={Screen} />
    <Group.Screen name="SECOND" component={Screen} />
  </Group.Navigator>
)

const open = (props = {}) =>
  render(
    <NavigationContainer>
      <Root.Navigator {...props}>
        <Root.Screen name="HOME" component={Screen} />
        <Root.Screen name="DETAIL" component={Screen} />
        <Root.Screen name="SHEET" component={Screen} options={{ presentation: 'transparentModal' }} />
        <Root.Screen name="GROUP" component={GroupScreens} />
        <Root.Screen name="PAGE" component={Screen} />
        <Root.Screen name="STORE" component={Screen} getId={({ params }) => (params as { id: string }).id} />
        <Root.Screen name="POCKETS" component={Screen} />
      </Root.Navigator>
    </NavigationContainer>,
  )
const names = () => navigation.getState().routes.map(({ name }) => name)

test('navigate goes back to an open route with its new parameters; push and pop: false add another', async () => {
  await open()
  await act(() => navigation.navigate('DETAIL'))
  await act(() => navigation.navigate('SHEET'))
  await act(() => navigation.navigate('DETAIL', { id: '7' }))
  expect(names()).toEqual(['HOME', 'DETAIL'])
  expect(params).toEqual({ id: '7' })

  await act(() => navigation.push('DETAIL'))
  await act(() => navigation.navigate('HOME', undefined, { pop: false }))
  expect(names()).toEqual(['HOME', 'DETAIL', 'DETAIL', 'HOME'])
})

test('whoever visits one store, another and the first again goes back through both', async () => {
  await open()
  for (const id of ['a', 'b', 'a']) await act(() => navigation.navigate('STORE', { id }))
  expect(navigation.getState().routes.map(({ params }) => params)).toEqual([undefined, { id: 'b' }, { id: 'a' }])
})

test('a screen inside a group gets its parameters, and naming it again goes back to it', async () => {
  await open()
  await act(() => navigation.navigate('GROUP', { screen: 'FIRST', params: { id: '1', tab: 'all' } }))
  expect(params).toEqual({ id: '1', tab: 'all' })
  await act(() => navigation.setParams({ id: undefined }))
  expect(params).toEqual({ id: undefined, tab: 'all' })

  await act(() => navigation.navigate('SECOND'))
  await act(() => navigation.navigate('GROUP', { screen: 'FIRST', params: { id: '2' } }))
  expect(names()).toEqual(['FIRST'])
  expect(params).toEqual({ id: '2' })
})

test('a route inside another screen is found by its name', async () => {
  await open()
  await act(() => navigation.navigate('GROUP'))
  await act(() => navigation.getParent()?.navigate('DETAIL'))
  await act(() => navigation.navigate('SECOND', { id: '3' }))
  expect(params).toEqual({ id: '3' })
  expect(navigation.getParent()?.getState().routes).toHaveLength(2)
})

test('of a tab and a stack that share their name, the stack is meant by who names a screen in it', async () => {
  await open()
  await act(() => navigation.navigate('POCKETS', { screen: 'ONE' }))
  expect(params).toEqual({ screen: 'ONE' })
  await act(() => navigation.navigate('POCKETS'))
  expect(params).toEqual({ screen: 'POCKETS' })
})

test('in a browser a covered screen rests without ending, and one behind a transparent screen does not rest', async () => {
  const view = await open(coveredScreens())
  const settle = () => act(settled)
  await act(() => navigation.navigate('SHEET'))
  await settle()
  expect(view.getByText('HOME', { includeHiddenElements: true })).toBeOnTheScreen()

  const home = navigation
  await act(() => navigation.navigate('DETAIL'))
  await settle()
  drawn.length = 0
  ended.length = 0
  await act(() => home.setOptions({ title: 'x' }))
  await act(() =>
    navigation.dispatch((state) => ({
      type: 'RESET',
      payload: { ...state, routes: state.routes.map((route) => ({ ...route, params: { changed: true } })) },
    })),
  )
  expect(drawn).toEqual(['DETAIL'])
  expect(ended).toEqual([])

  await act(() => navigation.navigate('HOME'))
  await settle()
  expect(drawn).toContain('HOME')
})
