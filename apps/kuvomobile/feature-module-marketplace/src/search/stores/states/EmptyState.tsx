/*
 * Draws the screen for a store search that came back empty, in one of two shapes chosen by the
 * filters applied to the query. With filters, they can be changed one by one in the row or dropped
 * together by the button. Without, the message quotes the searched term, and pressing a category
 * searches for that category's term instead. Every change made here goes through the shared search
 * actions, and EmptyState picks the shape anew when the filters change.
 */
import { SEARCH_AND_FILTERS_ACTIONS as actions, MARKETPLACE_FILTER_SOURCE } from '@kuvo/shared-state'
import { NavbarBottomPadding } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { type ScrollViewProps, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { useMarketplaceAmpliEvents } from '../../../analytics/useMarketplaceAmpliEvents'
import { Categories } from '../../../components/categories/Categories'
import type { SearchTermPressParams } from '../../../vocabulary/search'
import { FilterRow } from '../../results/FilterRow'
import { Frame, Message } from '../../results/Message'
import { useSearch } from '../../useSearch'

export function EmptyState(props: ScrollViewProps) {
  const { searchFiltersToQuery } = useSearch()
  return (
    <Frame {...props}>
      {searchFiltersToQuery.length > 0 ? <EmptyWithFilters /> : <EmptyNoFilters />}
      <NavbarBottomPadding />
    </Frame>
  )
}

/** Perhaps it is only one filter too many: they are at hand. */
function EmptyWithFilters() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.stores.empty' })
  const styles = useStyles()
  const dispatch = useDispatch()
  const { AMPLI_SELECT_CLEAR_FILTER } = useMarketplaceAmpliEvents()
  // Storing an empty list brings searchFiltersToQuery.length to 0, so EmptyState, if still on
  // screen, moves on to EmptyNoFilters.
  const clear = () => {
    AMPLI_SELECT_CLEAR_FILTER()
    dispatch(actions.setSearchFiltersToQuery([]))
  }
  return (
    <View style={styles.withFilters}>
      <View style={styles.filters}>
        <FilterRow source={MARKETPLACE_FILTER_SOURCE.STORE} />
      </View>
      <View style={styles.middle}>
        <Message icon="page-info" title={t('title')} description={t('description')} />
      </View>
      <Button.Primary isFullWidth onPress={clear}>
        {t('cta')}
      </Button.Primary>
    </View>
  )
}

function EmptyNoFilters() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.stores.empty-no-filters' })
  const styles = useStyles()
  const dispatch = useDispatch()
  const { searchTermToQuery } = useSearch()
  // A pressed category counts by its term; filters that came with it aren't read. Nothing has to
  // be cleared first, as this shape is drawn only while no filter is applied.
  const search = ({ searchTermPressed }: SearchTermPressParams) => {
    // The term to query is the one quoted in the message below. The second dispatch stores the
    // same text as the search term, so the two agree after a press.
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

/**
 * The middle takes the free height, so the button stays at the bottom.
 */
const useStyles = makeStyles((theme) => ({
  withFilters: { flex: 1, gap: theme.Spacing24 },
  // From one edge of the screen to the other.
  filters: { marginHorizontal: -theme.Spacing24 },
  middle: { flexGrow: 1, justifyContent: 'center' },
  noFilters: { gap: 56 },
}))
