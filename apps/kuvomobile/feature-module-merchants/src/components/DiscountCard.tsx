/*
 * Announces a merchant's total discount in a bordered card, with the texts on the left and a
 * picture on the right that is cut off by its frame. Size and height are set by the caller, and
 * nothing in it can be pressed.
 */
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { DiscountsImageUrl } from '../assets/pictures'

interface DiscountCardProps {
  /**
   * Changes only the width of the text column: 240 when full, 190 when compact.
   */
  size?: 'full' | 'compact'
  sellerName: string
  /** In percent. */
  totalDiscount: number
  /**
   * Makes the card as high as its parent, so that neighbours in a row can match. Set it to false
   * where the card should be as high as its texts.
   */
  fullHeight?: boolean
}

export function DiscountCard({ size = 'full', sellerName, totalDiscount, fullHeight = true }: DiscountCardProps) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.benefits-fragment' })
  const styles = useStyles()
  return (
    <View style={[styles.card, fullHeight && styles.high]}>
      <View style={[styles.details, size === 'compact' && styles.compact]}>
        <Text.Title variant="group" color="success">
          {t('discount-title', { discount: totalDiscount })}
        </Text.Title>
        <Text.Legal>{t('discount-message', { name: sellerName })}</Text.Legal>
      </View>
      <View style={styles.place}>
        <Image source={{ uri: DiscountsImageUrl }} contentFit="contain" style={styles.picture} />
      </View>
    </View>
  )
}

/**
 * `picture` is larger than `place`: from 12 to 132 in a frame 100 wide, it loses 32 on the right,
 * and 5 at the top.
 */
const useStyles = makeStyles((theme) => ({
  card: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
    borderRadius: theme.uiKit.borderRadius.md,
    backgroundColor: theme.color.background.neutral.weakest,
  },
  high: { height: '100%' },
  details: {
    width: 240,
    flexShrink: 1,
    justifyContent: 'center',
    gap: theme.Spacing4,
    paddingVertical: theme.Spacing12,
    paddingLeft: theme.Spacing16,
  },
  compact: { width: 190 },
  place: { width: 100, overflow: 'hidden' },
  picture: { position: 'absolute', top: -5, left: 12, width: 120, height: 120 },
}))
