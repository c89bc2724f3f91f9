import { useCopy } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'

export function useCopyCode() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.components.code' })
  const copy = useCopy()
  return (code: string) => copy(code, { copied: t('copied'), refused: t('not-copied') })
}
