import { MARKETPLACE_FILTER_SOURCE, SEARCH_AND_FILTERS_ACTIONS } from '@kuvo/shared-state'
import { NavbarBottomPadding } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { type ScrollViewProps, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Categories } from '../../categories/Categories'
import { AllFilteredOut } from '../../results/AllFilteredOut'
import { Frame, Message } from '../../results/Message'
import { useClearSearchFilters } from '../../useClearSearchFilters'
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

function EmptyWithFilters() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.products.empty' })
  const { clearSearchFilters } = useClearSearchFilters()
  return (
    <AllFilteredOut
      source={MARKETPLACE_FILTER_SOURCE.PRODUCT}
      title={t('title')}
      description={t('description')}
      cta={t('cta')}
      onClear={() => clearSearchFilters()}
    />
  )
}

function EmptyNoFilters() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.products.empty-no-filters' })
  const styles = useStyles()
  const dispatch = useDispatch()
  const { searchTermToQuery } = useSearch()
  const { clearSearchFilters } = useClearSearchFilters()
  const open = ({ filters = [] }: SearchTermPressParams) => {
    clearSearchFilters()
    if (filters.length > 0) dispatch(SEARCH_AND_FILTERS_ACTIONS.setSearchFiltersToQuery(filters))
  }
  return (
    <View style={styles.noFilters}>
      <Message title={`${t('title')} “${searchTermToQuery}”`} description={t('description')} />
      <Categories title={t('categories-title')} onSearchTermPress={open} />
    </View>
  )
}

const useStyles = makeStyles(() => ({ noFilters: { gap: 56 } }))
