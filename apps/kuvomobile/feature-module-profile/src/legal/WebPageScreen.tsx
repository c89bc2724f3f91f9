import { makeStyles } from '@kuvo/ui-theme'
import { type Edge, SafeAreaView } from 'react-native-safe-area-context'
import { Header } from '../main/Header'
import { WebView } from './WebView'

interface WebPageScreenProps {
  title: string
  uri: string
  /** Tells the address below the title. */
  showAddress?: boolean
  showSiteHeader?: boolean
  /** Which of the phone's edges stay clear: all, unless some are named. */
  edges?: readonly Edge[]
}

/** The title and the way back stand outside of the page: they are there while it loads, and when it can't. */
export function WebPageScreen({ title, uri, showAddress, showSiteHeader, edges }: WebPageScreenProps) {
  return (
    <SafeAreaView edges={edges} style={useStyles().screen}>
      <Header title={title} url={showAddress ? uri : undefined} />
      <WebView uri={uri} showHeader={showSiteHeader} />
    </SafeAreaView>
  )
}

const useStyles = makeStyles((theme) => ({ screen: { flex: 1, backgroundColor: theme.ColorBackgroundBaseDefault } }))
