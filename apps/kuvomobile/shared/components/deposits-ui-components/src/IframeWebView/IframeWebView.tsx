import { DEEPLINK_APP_PREFIX } from '@kuvo/shared-util-deeplinks'
import { EmbeddedPage } from '@kuvo/ui-components'
import { surface } from '@kuvo/ui-theme'
import { openURLExternally } from '@kuvo/utils'
import { StyleSheet, View } from 'react-native'

interface IframeWebViewProps {
  source: { uri: string }
  /** Says whether the page may go on to that address. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean
  /** Also hears the app's own links, by which the page says that it's done: they are the listener's to open. */
  onNavigationStateChange?: (state: { url: string }) => void
  /** Keeps the page covered until its styles are in. */
  waitForStyles?: boolean
  onStylesLoaded?: () => void
  scrollEnabled?: boolean
  /** The page can't be shown; a retry stands in its place. */
  onFail?: () => void
  /** Takes another try: the processor's addresses open once, so it needs a new one. */
  onRetry?: () => void
}

/** A secure page of the card processor. It leaves none of its cookies and forms on the phone. */
export function IframeWebView({
  source,
  onShouldStartLoadWithRequest,
  onNavigationStateChange,
  waitForStyles = false,
  onStylesLoaded,
  scrollEnabled,
  onFail,
  onRetry,
}: IframeWebViewProps) {
  return (
    <EmbeddedPage
      uri={source.uri}
      // Its flow may lead through others' pages; which ones, the screen decides.
      hosts="any"
      isPrivate
      mayOpen={(url) => onShouldStartLoadWithRequest?.({ url }) ?? true}
      onArrive={(url) => onNavigationStateChange?.({ url })}
      onLinkElsewhere={(url) => {
        if (onNavigationStateChange && url.startsWith(DEEPLINK_APP_PREFIX)) onNavigationStateChange({ url })
        else void openURLExternally(url)
      }}
      // A page is loaded once its styles are.
      onLoad={onStylesLoaded}
      onFail={onFail}
      onRetry={onRetry}
      // The screen shows its own placeholder.
      cover={<View style={waitForStyles && styles.cover} />}
      scrollEnabled={scrollEnabled}
    />
  )
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: surface.canvas } })
