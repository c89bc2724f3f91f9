import { LoadFailed } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'

/** In the place of a movement that couldn't be read. */
export function MovementFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation('feature-module-account-information', { keyPrefix: 'transactions.failed' })
  return <LoadFailed title={t('title')} description={t('description')} onRetry={onRetry} />
}
