import { EmptyState } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useLeaveToPockets } from '../layout/useLeaveToPockets'

/** In place of whatever a pocket was opened for, once there is no such pocket: another phone may have deleted it. */
export function PocketGone() {
  const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.gone' })
  const leave = useLeaveToPockets()
  return (
    <EmptyState
      title={t('title')}
      description={t('description')}
      action={<Button.Secondary onPress={leave}>{t('cta')}</Button.Secondary>}
    />
  )
}
