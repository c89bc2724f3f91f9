import { formatCurrency } from '@kuvo/currency-util-format'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface FreeShippingCardProps {
  /** In pesos. */
  minimumOrderAmount?: number | null
  onPressCTA: () => void
}

/** From which amount on this seller ships for free, and where to find more of theirs. */
export function FreeShippingCard({ minimumOrderAmount, onPressCTA }: FreeShippingCardProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'free-shipping.card' })
  const styles = useStyles()
  return (
    <View style={styles.card}>
      <Text.Title variant="body">{t('title')}</Text.Title>
      <Text.Body>
        {t('description', { minimumOrderAmount: minimumOrderAmount ? formatCurrency(minimumOrderAmount) : '' })}{' '}
        <Text.Body color="interactive" onPress={onPressCTA} style={styles.link}>
          {t('link')}
        </Text.Body>
      </Text.Body>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  card: {
    gap: theme.Spacing4,
    padding: theme.Spacing16,
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
    borderRadius: theme.BorderRadiusRound16,
  },
  link: { textDecorationLine: 'underline' },
}))
