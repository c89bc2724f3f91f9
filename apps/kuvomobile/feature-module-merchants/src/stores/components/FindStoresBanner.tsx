import { Touchable } from '@kuvo/ui-components'
import { Icon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

export function FindStoresBanner({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'find-store-banner' })
  const styles = useStyles()
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <Icon name="near-me" size="lg" color="ColorIconInvertDefault" />
      <View style={styles.texts}>
        <Typography variant="TitleSmStrong" color="ColorTextInvertDefault">
          {t('title')}
        </Typography>
        <Typography variant="CaptionXsDefault" color="ColorTextInvertDefault">
          {t('subtitle')}
        </Typography>
      </View>
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing16,
    padding: theme.Spacing16,
    borderRadius: theme.Spacing12,
    backgroundColor: theme.ColorBackgroundPrimaryDefault,
  },
  texts: { flex: 1, gap: theme.Spacing4 },
}))
