/*
 * Shows a minimum that is not reached yet, in two stages: before anything is in the cart, and on
 * the way with a progress bar. The caller chooses the stage and passes the amount that fits it.
 */
import { useTranslation } from 'react-i18next'
import { ProgressBar } from '../ProgressBar/ProgressBar'
import { ShippingFrame } from './ShippingFrame'
import { type CardSize, cardWidth, incomplete } from './sizes'

interface IncompleteProps {
  variant?: CardSize
  /** The whole minimum, or what is missing when in progress. */
  formatedAmount: string
  sellerName: string
  inProgress?: boolean
  /**
   * From 0 to 100, and read only when `inProgress` is set.
   */
  percentage?: number
  onPress?: () => void
}

export function Incomplete({
  variant = 'full',
  formatedAmount,
  sellerName,
  inProgress = false,
  percentage = 0,
  onPress,
}: IncompleteProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.free-shipping-v2.card' })
  const { text, area, picture } = incomplete[variant]
  // Part of the translation keys below, so a new stage needs its own title and description there.
  const stage = inProgress ? 'progress' : 'initial'
  return (
    <ShippingFrame
      look="incomplete"
      width={cardWidth[variant]}
      textWidth={text}
      pictureArea={area}
      picture={picture}
      title={t(`incomplete.${stage}.title`)}
      description={t(`incomplete.${stage}.description`, { formatedAmount, sellerName })}
      onPress={onPress}
    >
      {inProgress && <ProgressBar.Success percentage={percentage} />}
    </ShippingFrame>
  )
}
