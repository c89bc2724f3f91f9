import { useTranslation } from 'react-i18next'
import { SearchResultsLabelHighlight } from '../products/SearchLabel'
import { useSearch } from '../useSearch'

/** What was searched for, or that these are stores; it stands inside a text. */
export function SearchLabel() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.products.optimal' })
  const { searchTerm } = useSearch()
  if (!searchTerm) {
    return <SearchResultsLabelHighlight>{t('search-results-label-stores')}</SearchResultsLabelHighlight>
  }
  return (
    <>
      {t('search-results-label')}“<SearchResultsLabelHighlight>{searchTerm}</SearchResultsLabelHighlight>”
    </>
  )
}
