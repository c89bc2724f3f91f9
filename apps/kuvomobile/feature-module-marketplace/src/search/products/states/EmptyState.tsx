/*
 * Draws the screen for a product search that came back empty, in one of two shapes chosen by the
 * filters applied to the query. With filters, the filter row stays in reach above a message, and a
 * button drops them all. Without, the message quotes the searched term and categories are offered
 * as another way in. Both shapes work by changing search state that lives outside these
 * components.
 */
import { MARKETPLACE_FILTER_SOURCE, SEARCH_AND_FILTERS_ACTIONS } from '@kuvo/shared-state'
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
import { useClearSearchFilters } from '../../useClearSearchFilters'
import { useSearch } from '../../useSearch'

export function EmptyState(props: ScrollViewProps) {
  // One applied filter is enough for the first shape: a length of 1 draws EmptyWithFilters, 0
  // draws EmptyNoFilters.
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
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.products.empty' })
  const styles = useStyles()
  const { clearSearchFilters } = useClearSearchFilters()
  const { AMPLI_SELECT_CLEAR_FILTER } = useMarketplaceAmpliEvents()
  // The press is tracked before the filters go. If searchFiltersToQuery ends up empty while this
  // screen is still shown, EmptyState swaps this shape for EmptyNoFilters.
  const clear = () => {
    AMPLI_SELECT_CLEAR_FILTER()
    clearSearchFilters()
  }
  return (
    <View style={styles.withFilters}>
      <View style={styles.filters}>
        <FilterRow source={MARKETPLACE_FILTER_SOURCE.PRODUCT} />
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
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.products.empty-no-filters' })
  const styles = useStyles()
  const dispatch = useDispatch()
  const { searchTermToQuery } = useSearch()
  const { clearSearchFilters } = useClearSearchFilters()
  // A pressed category is applied by its filters alone; the term that came with it isn't read
  // here. Filters left out count as an empty list.
  const open = ({ filters = [] }: SearchTermPressParams) => {
    clearSearchFilters()
    // Has to follow the clearing, which would otherwise wipe what was just set. A category without
    // filters stops at the clearing.
    if (filters.length > 0) dispatch(SEARCH_AND_FILTERS_ACTIONS.setSearchFiltersToQuery(filters))
  }
  return (
    <View style={styles.noFilters}>
      <Message title={`${t('title')} “${searchTermToQuery}”`} description={t('description')} />
      <Categories title={t('categories-title')} onSearchTermPress={open} />
    </View>
  )
}

/**
 * The middle grows into the height left between the filter row and the button, which centres the
 * message and keeps the button at the bottom.
 */
const useStyles = makeStyles((theme) => ({
  withFilters: { flex: 1, gap: theme.Spacing24 },
  // From one edge of the screen to the other.
  filters: { marginHorizontal: -theme.Spacing24 },
  middle: { flexGrow: 1, justifyContent: 'center' },
  noFilters: { gap: 56 },
}))
