import { useTranslation } from 'react-i18next'
import type { ViewProps } from 'react-native'
import { ErrorState as CheckoutError } from '../../../feedback/ErrorState'

interface ErrorStateProps extends Omit<ViewProps, 'children'> {
  refetch: () => unknown
}

export function ErrorState({ refetch, ...rest }: ErrorStateProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.cart-summary.error' })
  return (
    <CheckoutError {...rest} title={t('title')} description={t('description')} ctaText={t('cta')} onRetry={refetch} />
  )
}
