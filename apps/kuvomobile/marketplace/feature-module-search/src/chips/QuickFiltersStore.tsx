import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { FilterKey, type MARKETPLACE_FILTER_SOURCE, type SearchFilter, STORE_SORTING_OPTIONS } from '@kuvo/shared-state'
import { ChipFilters, ChipFilterVariant } from '@kuvo/ui-components'
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { type MarketplaceFilters, noFilters } from '../data/filters'
import { useFetchMarketplaceFilters } from '../data/queries'
import { allCategoryKeys } from '../filters/mergeFilters'
import { applyChangeList } from '../filters/sheet/changeList'
import { useAppliedSearch } from '../filters/useAppliedSearch'
import { getStoreSortingOptions } from '../stores/getStoreSortingOptions'
import { StoreFiltersBottomSheet } from '../stores/StoreFiltersBottomSheet'
import { QuickFilterStoreType } from '../vocabulary/filters'
import { ChipsFrame } from './ChipsFrame'

interface QuickFiltersStoreProps {
  term: string
  source: MARKETPLACE_FILTER_SOURCE
  filters: SearchFilter[]
}

/** Above stores: their order, their departments, and whether they take PSE. */
export function QuickFiltersStore(search: QuickFiltersStoreProps) {
  const { data, isPending } = useFetchMarketplaceFilters({ ...search, smartMode: true })
  if (isPending) return <ChipsFrame />
  // The order needs no answer, and what narrows the stores can be taken back without one.
  return <QuickFiltersStoreUIStates.OptimalState data={data ?? noFilters} />
}

/** The group of filters behind `BUY_WITH_PSE`. */
const PSE = 'bnpn'

function OptimalState({ data: { categories, filters } }: { data: MarketplaceFilters }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.stores' })
  const { searchFiltersToQuery, storeSort, apply } = useAppliedSearch()
  const sheet = useRef<BottomSheetModal>(null)
  const [filterType, setFilterType] = useState<QuickFilterStoreType>()
  function open(type: QuickFilterStoreType) {
    setFilterType(type)
    sheet.current?.present()
  }
  const countOf = (...keys: string[]) => searchFiltersToQuery.filter(({ key }) => keys.includes(key)).length
  const isByPse = countOf(PSE) > 0
  const pse = filters?.find(({ key }) => key === PSE)
  const order = getStoreSortingOptions(t).find(({ sort }) => sort === storeSort)
  return (
    <>
      <ChipsFrame>
        <ChipFilters
          variant={ChipFilterVariant.QUICK_FILTER}
          startIcon="sort-ascending"
          label={order?.label ?? t('sort-modal.title')}
          isActive={storeSort !== STORE_SORTING_OPTIONS.RECOMMENDED}
          onPress={() => open(QuickFilterStoreType.SORT_BY)}
        />
        {categories?.length ? (
          <ChipFilters
            variant={ChipFilterVariant.QUICK_FILTER}
            label={t('categories.title')}
            isActive={countOf(...allCategoryKeys) > 0}
            totalActiveFilters={countOf(FilterKey.FIRST_LEVEL_CATEGORY)}
            onPress={() => open(QuickFilterStoreType.CATEGORIES)}
          />
        ) : null}
        {(pse || isByPse) && (
          <ChipFilters
            variant={ChipFilterVariant.TOGGLE}
            label={pse?.name ?? t('pse')}
            isActive={isByPse}
            onPress={() => apply(applyChangeList(searchFiltersToQuery, [{ key: PSE, value: isByPse ? '' : 'true' }]))}
          />
        )}
      </ChipsFrame>
      <StoreFiltersBottomSheet
        ref={sheet}
        filterType={filterType}
        categories={categories ?? []}
        onClose={() => sheet.current?.dismiss()}
        onDismiss={() => setFilterType(undefined)}
      />
    </>
  )
}

const QuickFiltersStoreUIStates = { OptimalState }
