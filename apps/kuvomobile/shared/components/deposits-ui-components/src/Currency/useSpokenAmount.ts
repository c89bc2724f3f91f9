import { useTranslation } from 'react-i18next'
import type { MoneyProps } from './formatted'

/** What screen readers say: the amount in one go, and nothing of one that is hidden. */
export function useSpokenAmount({ formatted, prefix = '' }: Pick<MoneyProps, 'formatted' | 'prefix'>) {
  const { t } = useTranslation('deposits-ui-components')
  const full = formatted?.full || formatted?.default || '0'
  return full.includes('*') ? t('hidden-amount') : prefix + full
}
