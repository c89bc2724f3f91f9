import { Loader } from '@kuvo/ui-kit'
import { StyleSheet, View } from 'react-native'
import { WebView } from 'react-native-webview'
import { staysOnHost } from './legalPages'

/** The site’s own frame and its cookie notice have no place inside the app. */
const withoutFrame = `
  document.addEventListener('DOMContentLoaded', function () {
    function remove(name) {
      var element = document.getElementsByClassName(name)[0]
      if (element) element.remove()
    }
    remove('header')
    remove('footer')
    setTimeout(function () { remove('hs-cookie-notification-position-bottom') }, 500)
  })
  true
`

export function BasicWebView({ uri }: { uri: string }) {
  if (!uri) return null
  return (
    <WebView
      source={{ uri }}
      startInLoadingState
      renderLoading={() => (
        <View style={styles.loading}>
          <Loader size="lg" />
        </View>
      )}
      injectedJavaScriptBeforeContentLoaded={withoutFrame}
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={({ url }) => staysOnHost(uri, url)}
    />
  )
}

const styles = StyleSheet.create({
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
