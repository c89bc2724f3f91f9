/*
 * Shows free shipping as reached, either for this cart or, with `all`, for whatever is ordered
 * from the seller. The variant picks the measures and `ShippingFrame` does the layout.
 */
import { useTranslation } from 'react-i18next'
import { ShippingFrame } from './ShippingFrame'
import { type CardSize, cardWidth, complete } from './sizes'

interface CompleteAllProps {
  variant?: CardSize
  /** Every order of this seller ships for free. */
  all?: boolean
  sellerName: string
  onPress?: () => void
}

export function CompleteAll({ variant = 'full', all = false, sellerName, onPress }: CompleteAllProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.free-shipping-v2.card' })
  // The picture area asks for the full width and relies on the frame to shrink it to what the text
  // leaves.
  const { text, picture } = complete[variant]
  return (
    <ShippingFrame
      look="complete"
      width={cardWidth[variant]}
      textWidth={text}
      pictureArea="100%"
      picture={picture}
      title={all ? t('all.title', { sellerName }) : t('complete.title')}
      description={all ? t('all.description') : t('complete.description', { sellerName })}
      onPress={onPress}
    />
  )
}
