import { hasOnlyOneSellerFilter } from '@kuvo/feature-module-product'
import { Text, type TextProps } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useSearch } from '../useSearch'

export const SearchResultsLabelHighlight = (props: TextProps) => <Text.Title variant="group" {...props} />

export const SearchResultsNumber = (props: TextProps) => <Text.Legal intensity="weak" {...props} />

/** Whose products these are, or what was searched for; it stands inside a text. */
export function SearchLabel() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.products.optimal' })
  const { sellerName, searchTerm, lendingProduct, searchFiltersToQuery } = useSearch()
  // Once its filter is gone, these are everybody's products again.
  if (sellerName && hasOnlyOneSellerFilter(searchFiltersToQuery)) {
    return (
      <>
        {t('search-results-label-products-from')}
        <SearchResultsLabelHighlight>{sellerName}</SearchResultsLabelHighlight>
      </>
    )
  }
  if (searchTerm) {
    return (
      <>
        {t('search-results-label')}“<SearchResultsLabelHighlight>{searchTerm}</SearchResultsLabelHighlight>”
      </>
    )
  }
  const key = lendingProduct ? (`search-results-label-${lendingProduct}` as const) : 'search-results-label-products'
  return <SearchResultsLabelHighlight>{t(key)}</SearchResultsLabelHighlight>
}
