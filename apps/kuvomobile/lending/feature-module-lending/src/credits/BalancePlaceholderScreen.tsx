import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

export function BalancePlaceholderScreen() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'balance-placeholder' })
  const styles = useStyles()
  return (
    <View style={styles.content}>
      <Text.Title variant="screen" align="center">
        {t('title')}
      </Text.Title>
      <Text.Body align="center">{t('description')}</Text.Body>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  content: { flex: 1, justifyContent: 'center', gap: theme.Spacing12, padding: theme.Spacing24 },
}))
