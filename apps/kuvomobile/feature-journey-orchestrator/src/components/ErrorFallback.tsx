import { Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

/** Stands until the server answers again: the journey goes on asking. */
export function ErrorFallback() {
  const { t } = useTranslation('feature-journey-orchestrator', { keyPrefix: 'components.error-fallback' })
  return (
    <View role="alert" style={styles.place}>
      <Text.Body style={styles.text}>{t('message')}</Text.Body>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
})
