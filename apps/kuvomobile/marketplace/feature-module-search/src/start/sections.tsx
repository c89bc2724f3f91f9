/*
 * Builds the titled lists of terms on the search page: history, trends, and product and store
 * suggestions. The history comes from the parent, while the others fetch their own terms and share
 * `Terms` for loading, empty and filled states. A press in any of the four passes through
 * `useTermPress`, which reports it to analytics under the section's name and then hands the search
 * to the owner.
 */
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useMarketplaceAmpliEvents } from '../analytics/useMarketplaceAmpliEvents'
import { SearchSuggestionSkeleton } from '../categories/SearchSuggestionSkeleton'
import { useFetchProductSuggestions, useFetchSearchTrends, useFetchStoreSuggestions } from '../data/queries'
import { MAX_SEARCH_TRENDS, SEARCH_SECTION_NAME, type SearchTermPressParams } from '../vocabulary/search'
import { MarketplaceModuleStorage } from './MarketplaceModuleStorage'
import { SearchItem } from './SearchItem'

interface Section {
  onSearchTermPress: (search: SearchTermPressParams) => void
}

interface Typed extends Section {
  /**
   * Expected trimmed and settled, since the suggestion hooks receive it as it is.
   */
  searchTerm: string
}

interface HistorySection extends Section {
  searchHistory: string[]
  /**
   * Takes the complete new list, not just the change.
   */
  updateSearchHistory: (terms: string[]) => void
}

export function SearchHistory({ searchHistory, updateSearchHistory, onSearchTermPress }: HistorySection) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search' })
  const press = useTermPress(SEARCH_SECTION_NAME.RECENT_SEARCH, onSearchTermPress)
  // The parent gets the list that storage returns, so terms added meanwhile are included. If the
  // write fails, the term still leaves the screen.
  const remove = async (term: string) => updateSearchHistory(await MarketplaceModuleStorage.removeSearchTerm(term))
  // Terms serve as keys and must be unique; adding to the history skips a term it already holds.
  return (
    <Titled title={t('search-history-title')}>
      {searchHistory.map((term) => (
        <SearchItem
          key={term}
          text={term}
          iconName="clock-counter-clockwise"
          onPressItem={press}
          onPressRemoveItem={remove}
        />
      ))}
    </Titled>
  )
}

export function SearchTrends({ onSearchTermPress }: Section) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search' })
  const { data, isPending } = useFetchSearchTrends(MAX_SEARCH_TRENDS)
  const press = useTermPress(SEARCH_SECTION_NAME.SEARCH_TREND, onSearchTermPress)
  return <Terms title={t('search-trends-title')} terms={data?.searchTrends} isPending={isPending} onPress={press} />
}

export function ProductSuggestion({ searchTerm, onSearchTermPress }: Typed) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search' })
  const { data, isPending } = useFetchProductSuggestions({ term: searchTerm })
  const press = useTermPress(SEARCH_SECTION_NAME.RECOMMENDED_PRODUCT, onSearchTermPress)
  const terms = data?.productSuggestions
  return <Terms title={t('product-suggestions-title')} terms={terms} isPending={isPending} onPress={press} />
}

export function StoreSuggestion({ searchTerm, onSearchTermPress }: Typed) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search' })
  const { data, isPending } = useFetchStoreSuggestions({ term: searchTerm })
  // The extra `type` makes the press open the store results; the other sections leave it out.
  const press = useTermPress(SEARCH_SECTION_NAME.RECOMMENDED_STORES, onSearchTermPress, { type: 'stores' })
  const terms = data?.storeSuggestions
  return <Terms title={t('store-suggestions-title')} terms={terms} isPending={isPending} onPress={press} />
}

/**
 * Turns a pressed text into a search. For "Zapatería" among the stores, the owner receives {
 * searchTermPressed: 'Zapatería', type: 'stores' }.
 */
function useTermPress(
  componentName: SEARCH_SECTION_NAME,
  onSearchTermPress: Section['onSearchTermPress'],
  more?: Partial<SearchTermPressParams>,
) {
  const { AMPLI_SELECT_SEARCH_TERM } = useMarketplaceAmpliEvents()
  return (searchTerm: string) => {
    AMPLI_SELECT_SEARCH_TERM({ componentName, searchTerm })
    // `more` is spread last, so a field given there wins over the one set here.
    onSearchTermPress({ searchTermPressed: searchTerm, ...more })
  }
}

interface TermsProps {
  title: string
  /**
   * Undefined until data has arrived, and then treated as an empty list.
   */
  terms?: { term: string }[]
  isPending: boolean
  onPress: (term: string) => void
}

/** What can't be read isn't there: people search all the same. */
function Terms({ title, terms = [], isPending, onPress }: TermsProps) {
  const styles = useStyles()
  // Must come before the check for emptiness: terms are also empty while loading, and the section
  // would vanish instead of showing its skeleton.
  if (isPending) {
    return (
      <View style={styles.section}>
        <SearchSuggestionSkeleton />
      </View>
    )
  }
  // Drops the title along with the list.
  if (terms.length === 0) return null
  // Repeated terms would give rows the same key. The set keeps the first of each in order: mesa,
  // silla, mesa becomes mesa, silla.
  return (
    <Titled title={title}>
      {[...new Set(terms.map(({ term }) => term))].map((term) => (
        <SearchItem key={term} text={term} iconName="search" onPressItem={onPress} />
      ))}
    </Titled>
  )
}

/**
 * A component rather than a plain helper, which is what allows it to call the `useStyles` hook.
 */
const Titled = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={useStyles().section}>
    <Text.Title variant="body">{title}</Text.Title>
    {children}
  </View>
)

const useStyles = makeStyles((theme) => ({ section: { paddingHorizontal: theme.Spacing24 } }))
