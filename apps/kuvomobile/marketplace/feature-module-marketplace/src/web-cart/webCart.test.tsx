/*
 * Tests the web cart from its address helpers up to the rendered screen. The native web view is
 * replaced by a plain element: scripts meant for the page end up in mockRun, and the tests play
 * the browser by calling the element's onNavigationStateChange. HTTP and GraphQL requests go to a
 * fake server, whose record lets the resets be counted.
 */
import { Place, renderScreen } from '@kuvo/render-screen'
import { marketplaceStore } from '@kuvo/shared-feature-marketplace'
import { MARKETPLACE_ACTIONS } from '@kuvo/shared-state'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, screen } from '@testing-library/react-native'
import { getCartUrl, getResetCartUrl, getUrlRedirectionScript, isVtexErrorUrl } from './addresses'
import { Cart } from './Cart'
import { resetCartData } from './resetCartData'

const server = fakeServer()

/**
 * The name has to begin with mock: jest lifts jest.mock above the imports and refuses other
 * variables of the file inside its factory. React is required inside it for the same reason.
 */
const mockRun = jest.fn()
jest.mock('react-native-webview', () => {
  const { createElement, useImperativeHandle } = require('react')
  function WebView({ ref, ...props }: { ref: React.Ref<object> }) {
    useImperativeHandle(ref, () => ({ injectJavaScript: mockRun }))
    return createElement('WebView', props)
  }
  return { WebView }
})

test('the shop’s addresses, also without a cart', () => {
  expect(getCartUrl()).toMatch(/\/checkout\/\?orderFormId=#\/cart$/)
  expect(getCartUrl('c1')).toMatch(/\/checkout\/\?orderFormId=c1#\/cart$/)
  expect(getResetCartUrl()).toMatch(/\/checkout\/changeToAnonymousUser\/$/)
  expect(['https://a.test/x/401?vtex-marketplace&b', 'https://a.test/401', undefined].map(isVtexErrorUrl)).toEqual([
    true,
    false,
    false,
  ])
})

// Each address holds something that could end or change a string in a script: quotes, a backslash,
// a line break, a closing script tag, a line separator.
test.each(['https://a.test/"; alert(1); "', 'https://a.test/\\"\n', 'https://a.test/</script>\u2028'])(
  'a page is led to exactly %j',
  (address) => {
    const window = { location: { href: '' } }
    // Running the script with a stand-alone window as its parameter checks the value that the
    // literal yields, not just how it is written.
    new Function('window', getUrlRedirectionScript(address))(window)
    expect(window.location.href).toBe(address)
  },
)

test('a cart is reset before it shows anew, and a failed reset shows nothing', async () => {
  const run = jest.fn()
  const webViewRef = { current: { run, goBack: jest.fn() } }
  server.rest('GET', /changeToAnonymousUser\/c1$/, () => server.status(500))
  await expect(resetCartData({ cartId: 'c1', webViewRef })).rejects.toThrow()
  expect(run).not.toHaveBeenCalled()
  server.rest('GET', /changeToAnonymousUser\/c1$/, {})
  await resetCartData({ cartId: 'c1', webViewRef })
  expect(run).toHaveBeenCalledWith('window.location.reload()')
  // Without a page the reload is skipped, and the reset still resolves.
  await resetCartData({ cartId: 'c1', webViewRef: { current: null } })
})

/**
 * Functions and not constants, since requests and props change as a test goes on.
 */
const resets = () => server.requests.filter(({ url }) => url.includes('changeToAnonymousUser')).length
const browser = () => screen.root?.queryAll(({ type }) => type === 'WebView')[0]?.props
const arrive = (url: string) => act(async () => browser()?.onNavigationStateChange({ url, canGoBack: true }))

test('a client’s cart waits until it is known which it is', async () => {
  // The server has no cart, so the id can only come from the dispatch below.
  server.graphql('GetInitialCartInfo', { getInitialCartInfo: { cart: null } })
  const { store } = await renderScreen(Cart, {
    reducers: { marketplace: marketplaceStore },
    state: { auth: { isLoggedIn: true, id: 'ana' } },
  })
  // Logged in and without an id, the screen mounts no web view at all.
  expect(browser()).toBeUndefined()
  await act(async () => void store.dispatch(MARKETPLACE_ACTIONS.setCartId('c1')))
  expect(browser()?.source).toMatchObject({ uri: getCartUrl('c1') })
})

test('a refused shopper gets in without their name, once; a second refusal is told', async () => {
  server.rest('GET', /changeToAnonymousUser\/c1$/, {})
  server.graphql('GetInitialCartInfo', { getInitialCartInfo: { cart: null } })
  // With the id in the store from the start, the page mounts at once.
  const cart = { cartId: 'c1', items: [], itemQuantity: 0 } as never
  await renderScreen(Cart, {
    reducers: { marketplace: marketplaceStore },
    state: { marketplace: { cart } },
    others: { BEFORE: Place },
  })
  const refusal = new URL('/401?vtex-marketplace', getCartUrl()).href
  await arrive(refusal)
  await act(() => server.settled())
  expect(resets()).toBe(1)
  // Looks at the last call because the reset has already run a reload before the redirection.
  expect(mockRun).toHaveBeenLastCalledWith(getUrlRedirectionScript(getCartUrl('c1')))

  // Arriving at the cart ends the refusal but doesn't allow another reset, so the next refusal
  // leads to the error and the count stays at 1.
  await arrive(getCartUrl('c1'))
  await arrive(refusal)
  expect(await screen.findByText('No pudimos abrir tu carrito')).toBeOnTheScreen()
  expect(resets()).toBe(1)
})
