import { useCopy } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'

/** Copies a key as it is, and says so. */
export function useCopyKey() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.copy' })
  const copy = useCopy()
  return (keyValue: string) => copy(keyValue, { copied: t('copied'), refused: t('failed'), position: 'top' })
}
