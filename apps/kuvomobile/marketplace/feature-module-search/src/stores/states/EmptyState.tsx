/*
 * Tells the user that no store was found and offers a way on. With filters applied, that way is to
 * clear them; without, it is to pick a category to search for. Both branches stand in the same
 * scrollable frame, which receives the caller's props.
 */
import { SEARCH_AND_FILTERS_ACTIONS as actions, MARKETPLACE_FILTER_SOURCE } from '@kuvo/shared-state'
import { NavbarBottomPadding } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { type ScrollViewProps, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Categories } from '../../categories/Categories'
import { useAppliedSearch } from '../../filters/useAppliedSearch'
import { AllFilteredOut } from '../../results/AllFilteredOut'
import { Frame, Message } from '../../results/Message'
import { useSearch } from '../../useSearch'
import type { SearchTermPressParams } from '../../vocabulary/search'

export function EmptyState(props: ScrollViewProps) {
  const { searchFiltersToQuery } = useSearch()
  return (
    <Frame {...props}>
      {searchFiltersToQuery.length > 0 ? <EmptyWithFilters /> : <EmptyNoFilters />}
      <NavbarBottomPadding />
    </Frame>
  )
}

/**
 * Clearing applies an empty filter list and leaves the search term alone, so the same words are
 * searched again without filters.
 */
function EmptyWithFilters() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.stores.empty' })
  const { apply } = useAppliedSearch()
  return (
    <AllFilteredOut
      source={MARKETPLACE_FILTER_SOURCE.STORE}
      title={t('title')}
      description={t('description')}
      cta={t('cta')}
      onClear={() => apply([])}
    />
  )
}

/**
 * Shown only when no filters are applied, so a search started from here has none to reset.
 */
function EmptyNoFilters() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.stores.empty-no-filters' })
  const styles = useStyles()
  const dispatch = useDispatch()
  const { searchTermToQuery } = useSearch()
  // Both terms have to be set: `searchTermToQuery` drives the query, while `searchTerm` is what
  // the search field and the label show. With only one of them, the text on screen and the results
  // would disagree.
  const search = ({ searchTermPressed }: SearchTermPressParams) => {
    dispatch(actions.setSearchTermToQuery(searchTermPressed))
    dispatch(actions.setSearchTerm(searchTermPressed))
  }
  return (
    <View style={styles.noFilters}>
      <Message title={`${t('title')} “${searchTermToQuery}”`} description={t('description')} />
      <Categories title={t('categories-title')} onSearchTermPress={search} />
    </View>
  )
}

const useStyles = makeStyles(() => ({ noFilters: { gap: 56 } }))
