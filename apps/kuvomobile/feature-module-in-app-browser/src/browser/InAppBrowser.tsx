import { getToggleWithConfig, inAppBrowserAllowedHostsConfig } from '@kuvo/data-access-feature-toggle'
import { EmbeddedPage } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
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
  const [shownUrl, setShownUrl] = useState(url)
  const isAnnounced = useAnnouncement()
  const { hosts } = getToggleWithConfig('IN_APP_BROWSER_ALLOWED_HOSTS', inAppBrowserAllowedHostsConfig)
  return (
    <View style={styles.screen}>
      <Header onClose={navigation.goBack} />
      <View style={styles.page}>
        <EmbeddedPage uri={url} hosts={[...ALLOWED_HOSTS, ...hosts]} onArrive={setShownUrl} />
        {isAnnounced && isAllowedUrl(url, hosts) && (
          <RedirectionMessage urlDomain={url.split('/')[2] ?? ''} logoUrl={logoUrl} />
        )}
      </View>
      <Footer url={shownUrl} />
    </View>
  )
}

function useAnnouncement() {
  const [isShown, setShown] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setShown(false), HIDE_REDIRECTION_SCREEN_TIME)
    return () => clearTimeout(timer)
  }, [])
  return isShown
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  page: { flex: 1 },
}))
