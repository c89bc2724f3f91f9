import { formatCurrency } from '@kuvo/currency-util-format'
import { Amount } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { PriceRecord } from './types'

interface PriceSectionProps {
  price: PriceRecord
  shouldShowFreeShippingTag: boolean
}

export function PriceSection({ price, shouldShowFreeShippingTag }: PriceSectionProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'free-shipping' })
  const styles = useStyles()
  const { discountPercentage, priceWithDiscount, priceWithoutDiscount } = price
  return (
    <View>
      {discountPercentage && priceWithoutDiscount ? (
        <Text.Body style={styles.struck}>{formatCurrency(priceWithoutDiscount)}</Text.Body>
      ) : null}
      <View style={styles.row}>
        <Amount size="large" value={priceWithDiscount || price.price} />
        {discountPercentage ? (
          <View style={[styles.tag, styles.filled]}>
            <Text.Title variant="caption" color="system" intensity="50">{`-${discountPercentage}%`}</Text.Title>
          </View>
        ) : null}
        {shouldShowFreeShippingTag && (
          <View style={[styles.tag, styles.outlined]}>
            <Text.Title variant="caption" color="success" intensity="700">
              {t('tag-label')}
            </Text.Title>
          </View>
        )}
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  struck: { textDecorationLine: 'line-through' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: theme.Spacing12,
    rowGap: theme.Spacing4,
  },
  tag: {
    paddingVertical: 2,
    paddingHorizontal: theme.Spacing8,
    borderWidth: 1,
    borderRadius: theme.BorderRadiusRoundFull,
    borderColor: theme.color.background.success.default,
  },
  filled: { backgroundColor: theme.color.background.success.default },
  outlined: { backgroundColor: 'transparent' },
}))
