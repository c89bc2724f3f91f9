import { Button, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { CAROUSEL_CARD_HEIGHT } from '../frames'

interface BenefitsFailedProps {
  /** Other cards stand beside it. */
  isPartial: boolean
  onRetry: () => void
}

/** Stands where the benefits would that couldn't be loaded. */
export function BenefitsFailed({ isPartial, onRetry }: BenefitsFailedProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.carousel' })
  const styles = useStyles()
  return (
    <View style={styles.card}>
      <Text.Title variant="subsection">{t('failed', { context: isPartial ? 'some' : undefined })}</Text.Title>
      <Button.Secondary size="sm" onPress={() => onRetry()}>
        {t('retry')}
      </Button.Secondary>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius }, ...theme }) => ({
  card: {
    height: CAROUSEL_CARD_HEIGHT,
    justifyContent: 'center',
    alignItems: 'flex-start',
    gap: theme.Spacing16,
    marginHorizontal: theme.Spacing8,
    padding: theme.Spacing20,
    borderRadius: borderRadius.xl,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
}))
