import { MARKETPLACE_FILTER_SOURCE } from '@kuvo/shared-state'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { View } from 'react-native'
import type { MarketplaceFilters } from '../../data/filters'
import { useAppliedSearch } from '../useAppliedSearch'
import { type LevelledCategory, otherOptionsWhitelist } from '../values'
import { CategoriesSection } from './CategoriesSection'
import { OtherOptionsSection } from './OtherOptionsSection'
import { PriceSection } from './PriceSection'
import { SmartFiltersSection } from './SmartFiltersSection'
import type { CategoriesState, OtherOptionsState, PriceState, SmartFiltersState } from './useFiltersScreen'

interface Shown {
  data: MarketplaceFilters
  filtersSource: MARKETPLACE_FILTER_SOURCE
}

export function useOptimalStateVisibleSections({ data: { categories, filters, priceRange }, filtersSource }: Shown) {
  const isOfProducts = filtersSource !== MARKETPLACE_FILTER_SOURCE.STORE
  const keys = (filters ?? []).map(({ key }) => key)
  return {
    isCategoriesSectionVisible: (categories ?? []).length > 0,
    isSmartFiltersSectionVisible: keys.length > 0 && isOfProducts,
    isPriceSectionVisible: Boolean(priceRange) && isOfProducts,
    isOtherOptionsSectionVisible: keys.some((key) => otherOptionsWhitelist.includes(key)),
  }
}

interface OptimalStateProps {
  data: MarketplaceFilters
  categoriesState: CategoriesState
  smartFiltersState: SmartFiltersState
  priceState: PriceState
  otherOptionsState: OtherOptionsState
  handleUpdateFilters: (categories: LevelledCategory[]) => void
}

function OptimalState({ data, handleUpdateFilters, ...states }: OptimalStateProps) {
  const { filtersSource } = useAppliedSearch()
  const visible = useOptimalStateVisibleSections({ data, filtersSource })
  return (
    <>
      {visible.isCategoriesSectionVisible && (
        <CategoriesSection
          categories={data.categories}
          categoriesState={states.categoriesState}
          handleUpdateFilters={handleUpdateFilters}
        />
      )}
      {visible.isSmartFiltersSectionVisible && (
        <SmartFiltersSection filters={data.filters} smartFiltersState={states.smartFiltersState} />
      )}
      {visible.isPriceSectionVisible && data.priceRange && (
        <PriceSection priceRange={data.priceRange} priceState={states.priceState} />
      )}
      {visible.isOtherOptionsSectionVisible && (
        <OtherOptionsSection filters={data.filters} otherOptionsState={states.otherOptionsState} />
      )}
    </>
  )
}

const LoadingState = () => (
  <View style={{ gap: 16 }}>
    {[120, 40, 64, 64, 64, 120].map((height, index) => (
      <Skeleton key={index} rounded={12} style={{ height }} />
    ))}
  </View>
)

export const FiltersScreenUIStates = { LoadingState, OptimalState }
