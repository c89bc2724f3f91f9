import { renderScreen } from '@kuvo/render-screen'
import { Envs } from '@kuvo/util-environment'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { InAppBrowser } from './InAppBrowser'

const url = `${Envs.KUVO_DOMAIN}/terminos`
const browser = () => screen.root?.queryAll(({ type }) => type === 'WebView')[0]?.props
const open = (address: string) => renderScreen(InAppBrowser, { params: { url: address } })

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('says where it goes, stays with allowed hosts, and opens what is on the screen', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue()
  const { place } = await open(url)
  expect(screen.getByText('Te llevamos a otra página')).toBeOnTheScreen()
  await act(() => jest.advanceTimersByTime(2000))
  expect(screen.queryByText('Te llevamos a otra página')).toBeNull()

  expect(browser()?.onShouldStartLoadWithRequest({ url: 'https://other.example/' })).toBe(false)
  expect(openURL).toHaveBeenLastCalledWith('https://other.example/')

  expect(screen.getByRole('button', { name: 'Página anterior' })).toBeDisabled()
  await act(() => browser()?.onNavigationStateChange({ url: `${url}/2`, canGoBack: true }))
  expect(screen.getByRole('button', { name: 'Página anterior' })).toBeEnabled()
  await fireEvent.press(screen.getByRole('button', { name: 'Más opciones' }))
  await fireEvent.press(screen.getByRole('button', { name: 'Abrir en el navegador' }))
  expect(openURL).toHaveBeenLastCalledWith(`${url}/2`)

  await fireEvent.press(screen.getByRole('button', { name: 'Cerrar la página' }))
  expect(place()).toBe('BEFORE')
})

test('a stranger’s page is not announced as ours', async () => {
  await open('https://other.example/')
  expect(browser()).toBeUndefined()
  expect(screen.queryByText('Te llevamos a otra página')).toBeNull()
})
