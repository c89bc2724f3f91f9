import { useTranslation } from 'react-i18next'
import { KeysPage } from './KeysPage'

export function BreBMyKeys() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b.my-keys.optimal' })
  return <KeysPage title={t('title')} description={t('description')} />
}
