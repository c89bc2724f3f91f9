import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useIsCheckoutDisabled } from '../../hooks/useIsCheckoutDisabled'
import type { usePurchaseSummary } from './usePurchaseSummary'

type Summary = Pick<
  ReturnType<typeof usePurchaseSummary>,
  | 'address'
  | 'handleContinue'
  | 'hasPackages'
  | 'isContinuing'
  | 'isOutdated'
  | 'isUpdating'
  | 'isWithoutDelivery'
  | 'openCart'
  | 'refetch'
>

/** To the payment, or to what is missing for it. */
export function PurchaseCtaContinue({ summary }: { summary: Summary }) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.purchases-summary.optimal.cta' })
  const isCheckoutDisabled = useIsCheckoutDisabled()
  const { address, hasPackages, isOutdated, isUpdating, isWithoutDelivery } = summary
  if (!hasPackages) {
    return (
      <Button.Primary isFullWidth onPress={summary.openCart}>
        {t('back-to-cart')}
      </Button.Primary>
    )
  }
  if (isOutdated) {
    return (
      <Button.Primary isFullWidth onPress={() => void summary.refetch()}>
        {t('read-again')}
      </Button.Primary>
    )
  }
  const missing = isCheckoutDisabled
    ? 'disabled'
    : !address
      ? 'no-address'
      : isWithoutDelivery
        ? 'no-delivery'
        : undefined
  return (
    <Button.Primary
      isFullWidth
      disabled={missing !== undefined}
      isLoading={summary.isContinuing || isUpdating}
      onPress={summary.handleContinue}
    >
      {t(missing ?? 'pay')}
    </Button.Primary>
  )
}
