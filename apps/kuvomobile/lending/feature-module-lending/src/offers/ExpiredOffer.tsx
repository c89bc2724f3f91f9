import { Button, Text } from '@kuvo/ui-kit'
import { borderRadius, elevation, makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useApplyAgain } from './useApplyAgain'

export function ExpiredOffer({ prefix }: { prefix: string }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: prefix })
  const applyAgain = useApplyAgain()
  const styles = useStyles()
  return (
    <View style={styles.card}>
      <Text.Title variant="subsection" role="heading">
        {t('title')}
      </Text.Title>
      <Text.Body intensity="600">{t('description')}</Text.Body>
      <View style={styles.row}>
        <Button.Primary size="sm" onPress={applyAgain}>
          {t('cta-button')}
        </Button.Primary>
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  card: {
    gap: theme.Spacing8,
    paddingVertical: 20,
    paddingHorizontal: theme.Spacing24,
    borderRadius: borderRadius.xl,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
  row: { flexDirection: 'row', marginTop: theme.Spacing8 },
}))
