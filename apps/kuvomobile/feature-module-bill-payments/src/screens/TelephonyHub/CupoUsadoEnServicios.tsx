/*
 * Draws a card with the total that was used and, where there is one, the date of the next payment.
 * It fetches nothing: the hub passes in the figures and decides what the info icon opens.
 */
import { BaseCard, Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { formatAmount, formatPaymentDate } from '../../formats'

interface CupoUsadoEnServiciosProps {
  totalAmount?: number | null
  /** Without one there is nothing to pay yet. */
  nextPaymentDate?: string | null
  onInfoPress: () => void
}

/** What top-ups have taken of the credit line. */
export function CupoUsadoEnServicios({ totalAmount, nextPaymentDate, onInfoPress }: CupoUsadoEnServiciosProps) {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.telephony-hub.cupo-usado' })
  // The formatted text, not the raw date, decides whether the second row appears: if the formatter
  // yields nothing, the row is left out. The hub passes undefined for a total of 0.
  const paymentDate = formatPaymentDate(nextPaymentDate)
  const styles = useStyles()
  return (
    <BaseCard style={styles.card}>
      <Text.Title>{t('title')}</Text.Title>
      <View style={styles.box}>
        <View style={styles.row}>
          <Text.Body intensity="600" style={styles.label}>
            {t('total-label')}
          </Text.Body>
          <Text.Title>{formatAmount(totalAmount)}</Text.Title>
          <Touchable aria-label={t('info')} hitSlop={12} onPress={onInfoPress}>
            <Icon name="info" size={24} color="kuvo" intensity="700" />
          </Touchable>
        </View>
        {paymentDate ? (
          <View style={styles.row}>
            <Text.Body intensity="600" style={styles.label}>
              {t('payment-date-label')}
            </Text.Body>
            <Text.Title>{paymentDate}</Text.Title>
          </View>
        ) : null}
      </View>
    </BaseCard>
  )
}

/**
 * uiKit is taken apart for its radii and colours, and the rest stays in theme for the spacings. In
 * both rows the label's flex takes up the free width, which pushes the figures to the right edge.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  card: { gap: theme.Spacing12, padding: theme.Spacing16 },
  box: {
    gap: theme.Spacing12,
    padding: theme.Spacing16,
    borderRadius: borderRadius.lg,
    backgroundColor: colors.neutral[100],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  label: { flex: 1 },
}))
