import { PaymentStatus } from '@kuvo/shared-state'
import { ComponentColorScheme, type TypographyColor } from '@kuvo/ui-components-mobile-legacy'

const textColor: TypographyColor = 'ColorTextBaseStrong'

/** How a loan's card is coloured. A debt that is a few days late isn't alarming yet. */
export function getStylesByPaymentStatus(paymentStatus?: PaymentStatus | null) {
  if (paymentStatus === PaymentStatus.OVERDUE) return { progressBarColor: ComponentColorScheme.WARNING, textColor }
  if (paymentStatus === PaymentStatus.OVERDUE_THRESHOLD) {
    return { progressBarColor: ComponentColorScheme.DANGER, textColor }
  }
  return { progressBarColor: ComponentColorScheme.PRIMARY, textColor }
}
