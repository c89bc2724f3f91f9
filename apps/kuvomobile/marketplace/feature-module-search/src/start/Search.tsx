/*
 * Lays out the page shown before a search is made. The typed text is trimmed and left to settle;
 * its length then decides between suggestions and ideas such as trends, products and categories.
 * Presses are handed up to the owner, which also holds the history list.
 */
import { NavbarBottomPadding } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { Categories } from '../categories/Categories'
import { useContextSearchData } from '../context/useContextSearchData'
import { MINIMUM_SEARCH_TERM_LENGTH, type SearchTermPressParams } from '../vocabulary/search'
import { SearchCarousel } from './SearchCarousel'
import { SearchContextSelector } from './SearchContextSelector'
import { ProductSuggestion, SearchHistory, SearchTrends, StoreSuggestion } from './sections'

interface SearchProps {
  /**
   * The raw text of the field, spaces included.
   */
  typed: string
  searchHistory: string[]
  updateSearchHistory: (terms: string[]) => void
  onSearchTermPress: (search: SearchTermPressParams) => void
  onCategoryPress: (search: SearchTermPressParams) => void
}

/** What helps to begin a search: before anything is typed ideas, then what fits the letters. */
export function Search({ typed, searchHistory, updateSearchHistory, onSearchTermPress, onCategoryPress }: SearchProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search' })
  const styles = useStyles()
  const { searchContext, showSearchContextSelector } = useContextSearchData()
  // Trimming first means that a trailing space neither restarts the wait nor counts towards the
  // minimum length.
  const searchTerm = useSettled(typed.trim())
  const isTyping = searchTerm.length >= MINIMUM_SEARCH_TERM_LENGTH
  // False for an empty history, which React renders as nothing, so no lone title appears.
  const history = searchHistory.length > 0 && (
    <SearchHistory
      searchHistory={searchHistory}
      updateSearchHistory={updateSearchHistory}
      onSearchTermPress={onSearchTermPress}
    />
  )
  // The history follows the suggestions while typing and leads the page otherwise. Handled taps
  // persist, so a term can be pressed with the keyboard open without the first tap merely closing
  // it.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.list}
    >
      {showSearchContextSelector && (
        <View style={styles.section}>
          <SearchContextSelector searchContext={searchContext} />
        </View>
      )}
      {isTyping ? (
        <>
          <ProductSuggestion searchTerm={searchTerm} onSearchTermPress={onSearchTermPress} />
          <StoreSuggestion searchTerm={searchTerm} onSearchTermPress={onSearchTermPress} />
          {history}
        </>
      ) : (
        <>
          {history}
          <SearchTrends onSearchTermPress={onSearchTermPress} />
          <View style={styles.carousel}>
            <SearchCarousel />
          </View>
          <View style={styles.section}>
            <Categories title={t('categories-title')} onSearchTermPress={onCategoryPress} />
          </View>
        </>
      )}
      <NavbarBottomPadding />
    </ScrollView>
  )
}

/** Nobody needs suggestions for each letter of a word that is typed in one go. */
const PAUSE_MS = 200

/**
 * Returns the text once it has stopped changing, and the previously settled text until then. With
 * "zap" and "zapa" typed 100 ms apart, "zap" is never passed on; "zapa" is, 200 ms after its last
 * letter. The text present on mount counts as settled.
 */
function useSettled(text: string) {
  const [settled, setSettled] = useState(text)
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), PAUSE_MS)
    // Runs before the next text starts its own timer and on unmount, so at most one timer is
    // pending.
    return () => clearTimeout(timer)
  }, [text])
  // An emptied field shows the ideas again at once.
  return text === '' ? '' : settled
}

/**
 * The list has no side padding, so each section sets its own and the carousel can run to the
 * screen's edge.
 */
const useStyles = makeStyles((theme) => ({
  list: { gap: theme.Spacing24, paddingTop: theme.Spacing24 },
  // It has a margin of its own.
  carousel: { marginLeft: theme.Spacing8 },
  section: { paddingHorizontal: theme.Spacing24 },
}))
