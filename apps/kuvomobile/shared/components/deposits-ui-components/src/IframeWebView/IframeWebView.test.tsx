/*
 * Checks where the addresses that the embedded page asks for end up: in the page, with the
 * screen's listener, or outside the app.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { IframeWebView } from './IframeWebView'

test('the page says that it’s done by a link into the app, which is the screen’s to open', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  const onNavigationStateChange = jest.fn()
  const onStylesLoaded = jest.fn()
  await render(
    <IframeWebView
      source={{ uri: 'https://cards.example/pin' }}
      onShouldStartLoadWithRequest={({ url }) => !url.includes('terms')}
      onNavigationStateChange={onNavigationStateChange}
      onStylesLoaded={onStylesLoaded}
      waitForStyles
    />,
  )
  // Looked up anew on each call, so the handlers are those of the latest render.
  const browser = () => screen.root?.queryAll(({ type }) => type === 'WebView')[0]?.props
  const asks = (url: string) => browser()?.onShouldStartLoadWithRequest({ url })

  await act(() => browser()?.onLoad())
  expect(onStylesLoaded).toHaveBeenCalledTimes(1)
  expect(asks('https://network.example/step')).toBe(true)
  expect(asks('https://network.example/terms')).toBe(false)
  expect(asks('zurezova://screenName=DONE')).toBe(false)
  expect(asks('tel:018000')).toBe(false)
  // The screen's listener gets the app's own link, and Linking doesn't.
  expect(onNavigationStateChange.mock.calls).toEqual([[{ url: 'zurezova://screenName=DONE' }]])
  // The phone link goes out to the system, while the refused terms page is opened nowhere.
  expect(open.mock.calls).toEqual([['tel:018000']])
})
