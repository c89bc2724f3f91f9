import { Text } from '@kuvo/ui-kit'
import { fontSize, makeStyles, textStyleOf } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface PriceSectionProps {
  discountPercentage?: number | null
  /** Ready to read, as the server wrote them. */
  formattedPrice?: string
  formattedListPrice?: string
  /** What is to pay where there is a discount. */
  formattedPriceWithoutDiscount?: string
}

export function PriceSection({
  discountPercentage,
  formattedPrice,
  formattedListPrice,
  formattedPriceWithoutDiscount,
}: PriceSectionProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details-modal' })
  const styles = useStyles()
  const hasDiscount = Boolean(discountPercentage && formattedListPrice)
  return (
    <View style={styles.row}>
      <Text.Body>{t('price-label')}</Text.Body>
      <View style={styles.price}>
        {hasDiscount && (
          <View style={styles.tag}>
            <Text.Title variant="caption" intensity="strong">
              {t('discount-tag', { discount: discountPercentage })}
            </Text.Title>
          </View>
        )}
        <View style={styles.amounts}>
          {hasDiscount && (
            <Text.Body color="neutral" intensity="weak" style={styles.struck}>
              {formattedListPrice}
            </Text.Body>
          )}
          <Text.Title intensity="strong" align="right" style={styles.amount}>
            {hasDiscount ? formattedPriceWithoutDiscount : formattedPrice}
          </Text.Title>
        </View>
      </View>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { colors }, ...theme }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: theme.Spacing16 },
  price: { flexShrink: 1, flexDirection: 'row', alignItems: 'flex-end', gap: theme.Spacing12 },
  tag: {
    marginBottom: 4,
    paddingVertical: 2,
    paddingHorizontal: theme.Spacing8,
    borderRadius: theme.BorderRadiusRoundFull,
    backgroundColor: colors.orange[300],
  },
  amounts: { flexShrink: 1, alignItems: 'flex-end' },
  struck: { textDecorationLine: 'line-through' },
  amount: textStyleOf(fontSize.moneyMedium),
}))
