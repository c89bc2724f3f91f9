import { type Ref, useImperativeHandle, useRef } from 'react'
import { WebView } from 'react-native-webview'

export interface PageControls {
  goBack: () => void
}

export interface PageViewProps {
  ref?: Ref<PageControls>
  /** Hears whether there is a page to go back to. */
  onHistoryChange?: (canGoBack: boolean) => void
  uri: string
  /** Whether the page goes on to an address; takes care of it if not. */
  follow: (address: string) => boolean
  onArrive: (address: string) => void
  onLoad: () => void
  onFail: () => void
  /** Nothing of it stays on the phone: for card data. */
  isPrivate?: boolean
  scrollEnabled?: boolean
  /** Classes whose first element is taken out of the page, such as the site's own header. Not in a browser. */
  without?: readonly string[]
}

/** The phone's own browser, within the app. */
export function PageView({
  ref,
  onHistoryChange,
  uri,
  follow,
  onArrive,
  onLoad,
  onFail,
  isPrivate,
  scrollEnabled,
  without = [],
}: PageViewProps) {
  const browser = useRef<WebView<unknown>>(null)
  const last = useRef('')
  const hasLoaded = useRef(false)
  useImperativeHandle(ref, () => ({ goBack: () => browser.current?.goBack() }), [])
  return (
    <WebView
      ref={browser}
      source={{ uri }}
      // By default the library opens what isn't a web page in other apps, without asking.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        // Frames inside a page can show, but not lead anywhere.
        url === 'about:blank' || (isTopFrame === false ? /^(https|about|blob|data):/.test(url) : follow(url))
      }
      onNavigationStateChange={({ url, canGoBack }) => {
        onHistoryChange?.(canGoBack)
        if (!url || url === 'about:blank' || url === last.current) return
        last.current = url
        if (follow(url)) return onArrive(url)
        // Android doesn't ask before it sends a form, nor waits long for the answer: the stranger's page is there already.
        if (!canGoBack) return onFail()
        browser.current?.stopLoading()
        browser.current?.goBack()
      }}
      onLoad={() => {
        hasLoaded.current = true
        onLoad()
      }}
      onError={onFail}
      // Later pages say in their own words what went wrong.
      onHttpError={() => {
        if (!hasLoaded.current) onFail()
      }}
      renderError={() => <></>}
      injectedJavaScriptBeforeContentLoaded={scriptWithout(without)}
      incognito={isPrivate}
      scrollEnabled={scrollEnabled}
      setSupportMultipleWindows={false}
      allowsInlineMediaPlayback
    />
  )
}

/** Some parts, such as notices about cookies, come a moment after the page. */
const scriptWithout = (classes: readonly string[]) => `
  (function (classes) {
    function remove() {
      classes = classes.filter(function (name) {
        var element = document.getElementsByClassName(name)[0]
        if (element) element.remove()
        return !element
      })
    }
    function start() {
      remove()
      setTimeout(remove, 500)
    }
    if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', start)
    else start()
  })(${JSON.stringify(classes)})
  true
`
