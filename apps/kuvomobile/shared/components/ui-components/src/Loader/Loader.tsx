import { Logo } from '@kuvo/ui-components-mobile'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

/** Stands above the title of a screen that waits. */
export function Loader() {
  const { t } = useTranslation('ui-kit')
  return (
    <View style={styles.place}>
      <Logo.Gif size="lg" accessibilityRole="progressbar" accessibilityLabel={t('loading')} />
    </View>
  )
}

const styles = StyleSheet.create({ place: { alignItems: 'center' } })
