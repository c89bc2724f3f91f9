import { EmptyState, LoadFailed } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'

interface MovementFailedProps {
  isUnknown: boolean
  onRetry: () => void
}

/** In the place of a movement that couldn't be read, or that doesn't exist. */
export function MovementFailed({ isUnknown, onRetry }: MovementFailedProps) {
  const { t } = useTranslation('feature-module-account-information', { keyPrefix: 'transactions' })
  if (isUnknown) return <EmptyState title={t('unknown.title')} description={t('unknown.description')} />
  return <LoadFailed title={t('failed.title')} description={t('failed.description')} onRetry={onRetry} />
}
