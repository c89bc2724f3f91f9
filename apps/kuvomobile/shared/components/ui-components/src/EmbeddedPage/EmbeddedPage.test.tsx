import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { EmbeddedPage, LONGEST_SILENT_WAIT_MS } from './EmbeddedPage'

const bank = 'https://bank.example/pay'

async function open(props: Partial<Parameters<typeof EmbeddedPage>[0]> = {}) {
  const seen: string[] = []
  await render(
    <EmbeddedPage
      uri={bank}
      onArrive={(address) => seen.push(`at ${address}`)}
      onLinkElsewhere={(address) => seen.push(`elsewhere ${address}`)}
      {...props}
    />,
  )
  return seen
}

/** What the phone's browser was given, if there is one. */
const browser = () => screen.root?.queryAll(({ type }) => type === 'WebView')[0]?.props
const tell = (event: string, detail?: object) => act(() => browser()?.[event](detail))
const asks = (url: string, isTopFrame?: boolean) => browser()?.onShouldStartLoadWithRequest({ url, isTopFrame })

test('a page stays on its host, and its opener hears where it is and where it wants to go', async () => {
  const seen = await open()
  expect(asks(bank)).toBe(true)
  await tell('onNavigationStateChange', { url: bank, loading: true })
  await tell('onNavigationStateChange', { url: bank, loading: false })

  expect(asks('https://www.bank.example/done')).toBe(true)
  expect(asks('https://other.example/')).toBe(false)
  expect(asks('https://other.example/', false)).toBe(true)
  expect(asks('zurezova://screenName=HOME')).toBe(false)
  for (const unsafe of ['intent://scan', 'file:///etc/hosts', 'javascript:alert(1)', 'http://bank.example/']) {
    expect(asks(unsafe)).toBe(false)
  }
  expect(seen).toEqual([`at ${bank}`, 'elsewhere https://other.example/', 'elsewhere zurezova://screenName=HOME'])
})

test('a first page that was led to a stranger’s doesn’t stay', async () => {
  const seen = await open()
  await tell('onNavigationStateChange', { url: 'https://other.example/', canGoBack: false })
  expect(browser()).toBeUndefined()
  expect(seen).toEqual(['elsewhere https://other.example/'])
})

test('a page that fails can be tried again', async () => {
  await open()
  await tell('onError')
  expect(browser()).toBeUndefined()

  await fireEvent.press(screen.getByRole('button', { name: 'Intentar de nuevo' }))
  expect(screen.getByLabelText('Abriendo la página')).toBeTruthy()
  await tell('onLoad')
  expect(screen.queryByLabelText('Abriendo la página')).toBeNull()

  // From here on a page explains its failures itself.
  await tell('onHttpError')
  expect(browser()).toBeTruthy()
})

test('a wait without an end offers another try, and the page still shows when it comes', async () => {
  jest.useFakeTimers()
  await open()
  await act(() => jest.advanceTimersByTime(LONGEST_SILENT_WAIT_MS))
  expect(screen.queryByLabelText('Abriendo la página')).toBeNull()
  expect(screen.getByText('La página se está demorando')).toBeOnTheScreen()

  await fireEvent.press(screen.getByRole('button', { name: 'Intentar de nuevo' }))
  expect(screen.getByLabelText('Abriendo la página')).toBeOnTheScreen()
  await act(() => jest.advanceTimersByTime(LONGEST_SILENT_WAIT_MS))
  await tell('onLoad')
  expect(screen.queryByText('La página se está demorando')).toBeNull()

  await act(() => jest.advanceTimersByTime(LONGEST_SILENT_WAIT_MS))
  expect(screen.queryByText('La página se está demorando')).toBeNull()
  jest.useRealTimers()
})

test('an address that is not allowed never gets to the browser', async () => {
  await open({ hosts: ['kuvo.example'] })
  expect(browser()).toBeUndefined()
  expect(screen.getByText('No podemos abrir esta página')).toBeTruthy()
})
