/*
 * Shows that the store search failed; `refetch` reaches `SearchFailed` with the spread props, and
 * the texts set after them win.
 */
import { useTranslation } from 'react-i18next'
import type { ScrollViewProps } from 'react-native'
import { SearchFailed } from '../../results/SearchFailed'

export function ErrorState(props: ScrollViewProps & { refetch: () => unknown }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.stores.error' })
  return <SearchFailed {...props} title={t('title')} description={t('description')} cta={t('cta')} />
}
