/*
 * Shows the shop's web cart in an embedded page, with native covers for loading and failure above
 * it. A logged-in client without a cart id waits first; everybody else goes straight to CartPage,
 * which moves between loading, shown and failed. Addresses that the page reaches go through
 * arrive, where a first refusal resets the cart and loads it again, and a second one ends in the
 * error state. The browser context shares the page's controls and the start of the progress line.
 */
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { IncentivesManager } from '@kuvo/feature-module-shop-front'
import { cartSelector } from '@kuvo/shared-feature-marketplace'
import { useFetchInitialCartInfo } from '@kuvo/shared-hooks'
import { MARKETPLACE_ACTIONS, type MarketplaceState, useAuth } from '@kuvo/shared-state'
import { EmbeddedPage, Page } from '@kuvo/ui-components'
import { useWayBack } from '@kuvo/util-navigation'
import { calculateCartSellerTotal } from '@kuvo/utils'
import { useIsFocused } from '@react-navigation/native'
import { use, useEffect, useEffectEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { getCartUrl, getUrlRedirectionScript, isVtexErrorUrl } from './addresses'
import { CartErrorState, CartLoadingState } from './CartStates'
import { ProgressLine } from './ProgressLine'
import { resetCartData } from './resetCartData'
import { useWebBrowserContext, WebBrowserContext } from './WebBrowserContext'

/** The older shop's own cart. */
export function Cart() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'cart' })
  // The id is also CartPage's key: another cart mounts it afresh, with its state and refs at their
  // beginnings.
  const { cartId = '' } = useSelector((state: { marketplace: MarketplaceState }) => cartSelector(state))
  const { isLoggedIn } = useAuth()
  const { data } = useFetchInitialCartInfo()
  // Stays undefined until there is a cart; a cart without sellers gives 0.
  const total = data?.cart?.itemsBySeller.reduce((sum, { items }) => sum + calculateCartSellerTotal(items), 0)
  return (
    <IncentivesManager totalPurchaseAmount={total}>
      <WebBrowserContext value={useWebBrowserContext()}>
        <Page title={t('title')} onBack={useWayBack()}>
          {isLoggedIn && !cartId ? <ClientsCartAwaited /> : <CartPage key={cartId} cartId={cartId} />}
        </Page>
      </WebBrowserContext>
    </IncentivesManager>
  )
}

const PATIENCE_MS = 15_000

/** Which cart is a client's comes with the shop's login. Without it the shop would show an empty one. */
function ClientsCartAwaited() {
  const [isLate, setLate] = useState(false)
  useEffect(() => {
    // Reloading only turns isLate back to false, which starts this timer again: nothing is fetched
    // here, the client gets another 15 seconds for the id to reach the store.
    if (isLate) return
    const timer = setTimeout(() => setLate(true), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [isLate])
  return (
    <View style={{ flex: 1 }}>
      {isLate ? <CartErrorState onReload={() => setLate(false)} /> : <CartLoadingState />}
    </View>
  )
}

function CartPage({ cartId }: { cartId: string }) {
  const { setNavState, webViewRef, progressStartAnimationRef } = use(WebBrowserContext)
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading')
  const [attempt, setAttempt] = useState(0)
  const wasReset = useRef(false)
  // Refs, because onLoad and a later arrive must see what was just written, without waiting for a
  // render.
  const isRefused = useRef(false)

  // Runs a script in the page that is already mounted, whereas reload below mounts a new one.
  const load = (script: string) => {
    progressStartAnimationRef.current?.()
    setState('loading')
    webViewRef.current?.run(script)
  }
  useReloadAfterChanges(state === 'shown', () => load('window.location.reload()'))

  async function arrive(url: string) {
    setNavState({ url })
    isRefused.current = isVtexErrorUrl(url)
    if (!isRefused.current) return
    // A cart that nobody owns lets everybody in. If it doesn't, asking again won't help.
    if (wasReset.current) return setState('failed')
    // Set before the wait, so a refusal that comes while the reset is under way can't start a
    // second reset.
    wasReset.current = true
    setState('loading')
    try {
      // The reset ends with a reload, which keeps the page at its present address, the refusal;
      // the redirection after it is what leads back to the cart.
      await resetCartData({ cartId, webViewRef })
      load(getUrlRedirectionScript(getCartUrl(cartId)))
    } catch (error) {
      AppSessionMonitor.captureException(error)
      setState('failed')
    }
  }

  function reload() {
    wasReset.current = false
    setState('loading')
    // The new key replaces the embedded page, and as wasReset was cleared, this try may reset the
    // cart once more.
    setAttempt(attempt + 1)
  }

  return (
    <View style={{ flex: 1 }}>
      <ProgressLine isLoading={state === 'loading'} />
      <EmbeddedPage
        key={attempt}
        ref={webViewRef}
        uri={getCartUrl(cartId)}
        onArrive={arrive}
        onLoad={() => {
          // Nobody has to see the refusal.
          if (!isRefused.current) setState('shown')
        }}
        onFail={() => setState('failed')}
        cover={<></>}
      />
      {state === 'loading' && <CartLoadingState />}
      {state === 'failed' && <CartErrorState onReload={reload} />}
    </View>
  )
}

/** What was added elsewhere shows when its person comes back to the cart. */
function useReloadAfterChanges(isShown: boolean, reload: () => void) {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const { pendingWebviewRefresh } = useSelector((state: { marketplace: MarketplaceState }) => cartSelector(state))
  // A change made while the page is loading or the screen is out of focus has to wait: this turns
  // true only when all three hold.
  const isDue = isShown && isFocused && pendingWebviewRefresh
  const showChanges = useEffectEvent(() => {
    reload()
    // Else it would never end.
    dispatch(MARKETPLACE_ACTIONS.setPendingWebviewRefresh(false))
  })
  useEffect(() => {
    if (isDue) showChanges()
  }, [isDue])
}
