/*
 * Checks the in-app browser through what the person sees and what reaches the system. Timers are
 * faked so that the announcement passes at once, the clipboard is mocked, and the tests call the
 * web view's callbacks by hand instead of loading pages.
 */
import { renderScreen } from '@kuvo/render-screen'
import { Envs } from '@kuvo/util-environment'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { setStringAsync } from 'expo-clipboard'
import { Linking } from 'react-native'
import { InAppBrowser } from './InAppBrowser'

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }))

const url = `${Envs.KUVO_DOMAIN}/terminos`
/**
 * Gives the props of the rendered web view, or undefined when there is none, which the last test
 * relies on.
 */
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

  // False keeps the web view from loading the address, which goes to the system instead.
  expect(browser()?.onShouldStartLoadWithRequest({ url: 'https://other.example/' })).toBe(false)
  expect(openURL).toHaveBeenLastCalledWith('https://other.example/')

  expect(screen.getByRole('button', { name: 'Página anterior' })).toBeDisabled()
  await act(() => browser()?.onNavigationStateChange({ url: `${url}/2`, canGoBack: true }))
  expect(screen.getByRole('button', { name: 'Página anterior' })).toBeEnabled()
  await fireEvent.press(screen.getByRole('button', { name: 'Más opciones' }))
  // The first copy reports failure, so the button has to keep its name for the second press to
  // find it.
  jest.mocked(setStringAsync).mockResolvedValueOnce(false).mockResolvedValueOnce(true)
  await fireEvent.press(screen.getByRole('button', { name: 'Copiar el enlace' }))
  await fireEvent.press(screen.getByRole('button', { name: 'Copiar el enlace' }))
  expect(screen.getByRole('button', { name: 'Enlace copiado' })).toBeOnTheScreen()
  // Opens the address the page has moved to, not the one it started with.
  await fireEvent.press(screen.getByRole('button', { name: 'Abrir en el navegador' }))
  expect(openURL).toHaveBeenLastCalledWith(`${url}/2`)

  await fireEvent.press(screen.getByRole('button', { name: 'Cerrar la página' }))
  expect(place()).toBe('BEFORE')
})

// Neither a foreign host nor a script address may render a web view, an announcement or the menu.
test.each([['https://other.example/'], ['javascript:alert(1)']])(
  '%s is neither announced nor handed on',
  async (url) => {
    await open(url)
    expect(browser()).toBeUndefined()
    expect(screen.queryByText('Te llevamos a otra página')).toBeNull()
    expect(screen.queryByRole('button', { name: 'Más opciones' })).toBeNull()
  },
)
