import { EmbeddedPage } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { openURLExternally } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

/** Some hosts refuse to be shown inside another page, and a browser tells nobody: there is another way to the page. */
export function WebView({ uri }: { uri: string }) {
  const { t } = useTranslation('feature-module-settings')
  return (
    <>
      <EmbeddedPage uri={uri} />
      <View style={styles.outside}>
        <Text.Interactive color="interactive" align="center" onPress={() => void openURLExternally(uri)}>
          {t('open-outside')}
        </Text.Interactive>
      </View>
    </>
  )
}

const styles = StyleSheet.create({ outside: { padding: 16 } })
