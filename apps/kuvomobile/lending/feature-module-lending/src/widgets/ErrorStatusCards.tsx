import { Button, Icon, IconName, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** In the place of the home's mini cards when they can't be shown. */
export function ErrorStatusCards({ handlePress }: { handlePress: () => void }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'mini-lending.error' })
  const styles = useStyles()
  return (
    <View style={styles.box}>
      <Icon name={IconName.Warning} size="sm" color="ColorIconWarningDefault" />
      <Typography variant="CaptionSmDefault" color="ColorTextBaseDefault" style={styles.text}>
        {t('error-message')}
      </Typography>
      <Button size="sm" onPress={() => handlePress()}>
        {t('cta')}
      </Button>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  box: {
    alignItems: 'center',
    gap: theme.Spacing8,
    padding: theme.Spacing16,
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
    borderRadius: theme.BorderRadiusRound24,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  text: { textAlign: 'center' },
}))
