import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** The password isn’t strong enough yet; the list above it says what is missing. */
export function PasswordError() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'create-password' })
  const styles = useStyles()
  return (
    <View role="alert" style={styles.box}>
      <Icon name={IconName.Warning} color="warning" intensity="700" />
      <View style={styles.words}>
        <Text.Title>{t('error.title')}</Text.Title>
        <Text.Body>{t('error.description')}</Text.Body>
      </View>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  box: {
    flexDirection: 'row',
    gap: theme.Spacing12,
    padding: theme.Spacing16,
    borderWidth: 1,
    borderColor: colors.yellow[200],
    borderRadius: borderRadius.lg,
    backgroundColor: colors.yellow[50],
  },
  words: { flex: 1 },
}))
