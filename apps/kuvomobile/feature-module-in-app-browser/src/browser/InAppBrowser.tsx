/*
 * Shows a web page within the app, under a header that names its domain. The address from the
 * route decides whether the announcement and the footer appear at all; addresses reached later
 * change the header and what the footer acts on. The embedded page reports arrivals and history
 * through callbacks, and going back reaches it through a ref.
 */
import { getToggleWithConfig, inAppBrowserAllowedHostsConfig } from '@kuvo/data-access-feature-toggle'
import { EmbeddedPage, type PageControls } from '@kuvo/ui-components'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { getUrlDomain } from '@kuvo/utils'
import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { BrowserLoadingState } from '../components/BrowserLoadingState'
import { Footer } from '../components/Footer'
import { Header } from '../components/Header'
import { RedirectionMessage } from '../components/RedirectionMessage'
import { ALLOWED_HOSTS, isAllowedUrl } from './isAllowedUrl'

export const HIDE_REDIRECTION_SCREEN_TIME = 2000

interface BrowserParams {
  url: string
  /** Of the page's owner. */
  logoUrl?: string
}

/** A page of the company or its shop within the app. Links to anybody else open outside. */
export function InAppBrowser() {
  const { url = '', logoUrl } = useKuvoRoute<BrowserParams>().params ?? {}
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  // Follows the person from page to page, while url stays what the route gave: after going from
  // /terminos to /terminos/2, the footer works with the second and the embedded page keeps its
  // starting uri.
  const [shownUrl, setShownUrl] = useState(url)
  const page = useRef<PageControls>(null)
  // Without history the footer gets no onBack, which leaves its button disabled.
  const [canGoBack, setCanGoBack] = useState(false)
  const isAnnounced = useAnnouncement()
  const { hosts } = getToggleWithConfig('IN_APP_BROWSER_ALLOWED_HOSTS', inAppBrowserAllowedHostsConfig)
  const isAllowed = isAllowedUrl(url, hosts)
  return (
    <View style={styles.screen}>
      <Header onClose={navigation.goBack}>
        <Typography variant="TitleXsDefault" color="ColorTextBaseWeak" numberOfLines={1}>
          {getUrlDomain(shownUrl)}
        </Typography>
      </Header>
      <View style={styles.page}>
        <EmbeddedPage
          ref={page}
          uri={url}
          hosts={[...ALLOWED_HOSTS, ...hosts]}
          onArrive={setShownUrl}
          onHistoryChange={setCanGoBack}
          cover={<BrowserLoadingState />}
        />
        {isAnnounced && isAllowed && <RedirectionMessage urlDomain={getUrlDomain(url) ?? ''} logoUrl={logoUrl} />}
      </View>
      {/* What is too strange to show is not handed on to the phone either. */}
      {isAllowed && <Footer url={shownUrl} onBack={canGoBack ? () => page.current?.goBack() : undefined} />}
    </View>
  )
}

/**
 * True from the first render and false after 2000 ms, whether or not the page has arrived by then;
 * it doesn't come back when the person moves on to another page.
 */
function useAnnouncement() {
  const [isShown, setShown] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setShown(false), HIDE_REDIRECTION_SCREEN_TIME)
    // Closing the browser earlier cancels the timer, so it can't set state after the screen is
    // gone.
    return () => clearTimeout(timer)
  }, [])
  return isShown
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  page: { flex: 1 },
}))
