import {
  FilterKey,
  MARKETPLACE_FILTER_SOURCE,
  PRODUCT_SORTING_OPTIONS,
  SEARCH_AND_FILTERS_ACTIONS,
  type SearchFilter,
} from '@kuvo/shared-state'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { type Dispatch, type SetStateAction, useEffect, useEffectEvent, useState } from 'react'
import { useDispatch } from 'react-redux'
import { useMarketplaceAmpliEvents } from '../../analytics/useMarketplaceAmpliEvents'
import { useFetchMarketplaceFilters } from '../../data/queries'
import { useClearSearchFilters } from '../../useClearSearchFilters'
import { GlobalFilterSourceType } from '../../vocabulary/filters'
import { sortingOptionLabels } from '../../vocabulary/search'
import { categoriesIn, isSameChoice } from '../categories/categorySteps'
import { lendingProductOf, limitsOf, type PriceOption } from '../creditPrices'
import { getCleanMergedFilters } from '../getCleanMergedFilters'
import { useLendingData } from '../LendingDataContext'
import { allCategoryKeys, isLasting } from '../mergeFilters'
import { useAppliedSearch } from '../useAppliedSearch'
import { useLastAnswer } from '../useLastAnswer'
import { type GenericFilter, type LevelledCategory, onlyTrue, otherOptionsWhitelist, type PriceRange } from '../values'
import { usePurpose } from './usePurpose'

const { FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS: RESULTS } = FeatureMarketplaceRoutes

/** What somebody chooses on the page. Only the mode is applied at once; the rest when they say so. */
export function useFiltersScreen() {
  const dispatch = useDispatch()
  const navigation = useKuvoNavigation()
  const purpose = usePurpose()
  const isRefining = purpose === 'refining'
  const lendingData = useLendingData()
  const { searchTerm, searchFiltersToQuery, filtersSource, productSort, apply } = useAppliedSearch()
  const { clearSearchFilters } = useClearSearchFilters()
  const { AMPLI_SELECT_APPLY_FILTERS } = useMarketplaceAmpliEvents()

  const [originalFilters] = useState(searchFiltersToQuery)
  /** What the present answer fits. Whoever explores begins with the whole shop. */
  const [asked, setAsked] = useState<SearchFilter[]>(isRefining ? searchFiltersToQuery : [])
  const [selectedCategories, setSelectedCategories] = useState<LevelledCategory[]>()
  const [selectedSmartFilters, setSelectedSmartFilters] = useState<GenericFilter[]>([])
  const [otherOptions, setOtherOptions] = useState<GenericFilter[]>()
  const [selectedPrice, setSelectedPrice] = useState<PriceRange>({})
  const [selectedPriceOption, setSelectedPriceOption] = useState<PriceOption>(
    lendingProductOf(asked, lendingData) || 'range',
  )

  const query = useFetchMarketplaceFilters({
    term: isRefining ? searchTerm : '',
    source: filtersSource,
    filters: asked,
    smartMode: true,
  })
  const answer = useLastAnswer(query.data)
  const groups = answer?.filters ?? []
  const offered = groups.filter(({ key }) => otherOptionsWhitelist.includes(key))
  const selectedOtherOptions =
    otherOptions ?? offered.filter(({ key }) => asked.some((filter) => filter.key === key)).map(onlyTrue)

  function chosenWith(categories = selectedCategories) {
    if (!answer) return asked
    const present = categoriesIn(asked, answer.categories ?? [])
    const isElsewhere = categories !== undefined && !isSameChoice(categories, present)
    // Whoever stays in a category keeps it as it was applied: a link may name it, or nothing is left in it.
    const kept = isElsewhere ? [] : asked.filter(isOfCategory)
    const chosen = getCleanMergedFilters({
      searchFiltersToQuery: isElsewhere ? asked : asked.filter((filter) => !isOfCategory(filter)),
      selectedCategories: isElsewhere ? categories : [],
      selectedSmartFilters,
      // An option without a value is one that was taken back.
      selectedOtherOptions: offered.map(
        (option) => selectedOtherOptions.find(({ key }) => key === option.key) ?? { ...option, values: [] },
      ),
      selectedPrice: limitsOf(selectedPrice, selectedPriceOption),
    })
    return [...kept, ...chosen]
  }

  // Another mode has other filters; what was chosen in this one goes along.
  const [source, setSource] = useState(filtersSource)
  const [isAnswered, setAnswered] = useState(false)
  if (source !== filtersSource) {
    setSource(filtersSource)
    setAsked(chosenWith())
    setAnswered(false)
  } else if (query.data && !isAnswered) setAnswered(true)

  const explore = useEffectEvent(() => {
    if (purpose === 'exploring') dispatch(SEARCH_AND_FILTERS_ACTIONS.setFiltersSource(MARKETPLACE_FILTER_SOURCE.ALL))
  })
  useEffect(() => explore(), [])

  function handleUpdateFilters(categories: LevelledCategory[]) {
    setAsked(chosenWith(categories))
    setSelectedSmartFilters((groups) => groups.filter(({ key }) => isLasting(key)))
  }

  function handleApplyAction() {
    // A second press would go on from the results.
    if (!navigation.isFocused()) return
    const chosen = chosenWith()
    // What the mode hides narrows nothing.
    const filters = filtersSource === MARKETPLACE_FILTER_SOURCE.STORE ? chosen.filter(isForStores) : chosen
    if (!isRefining) {
      clearSearchFilters()
      dispatch(SEARCH_AND_FILTERS_ACTIONS.setFiltersSource(filtersSource))
    }
    apply(filters)
    AMPLI_SELECT_APPLY_FILTERS({
      isGlobalFilter: true,
      filteredValue: filters,
      screenName: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_FILTERS,
      applyFilterSource: GlobalFilterSourceType.MAIN_BUTTON,
      sortBy: sortingOptionLabels[isRefining ? productSort : PRODUCT_SORTING_OPTIONS.RELEVANCE_DESC],
    })
    const { routes, index } = navigation.getState()
    if (isRefining && routes[index - 1]?.name === RESULTS) navigation.goBack()
    else navigation.popTo(RESULTS, { shouldCleanState: false })
  }

  return {
    // Another mode's answer isn't shown: what is pressed there would be lost with it.
    data: isAnswered ? answer : undefined,
    isFailed: query.isError,
    isLoading: query.isPending,
    retry: () => void query.refetch(),
    originalFilters,
    handleUpdateFilters,
    handleApplyAction,
    categoriesState: { setSelectedCategories },
    smartFiltersState: { selectedSmartFilters, setSelectedSmartFilters },
    priceState: { selectedPrice, setSelectedPrice, selectedPriceOption, setSelectedPriceOption },
    otherOptionsState: {
      selectedOtherOptions,
      setSelectedOtherOptions: ((next) =>
        setOtherOptions((now = selectedOtherOptions) =>
          typeof next === 'function' ? next(now) : next,
        )) satisfies Dispatch<SetStateAction<GenericFilter[]>>,
    },
  }
}

const isOfCategory = ({ key }: SearchFilter) => allCategoryKeys.includes(key)

const keysForStores = [...allCategoryKeys, ...otherOptionsWhitelist, FilterKey.COLLECTION_ID, FilterKey.STORE_SLUG]
const isForStores = ({ key }: SearchFilter) => keysForStores.includes(key)

type Frame = ReturnType<typeof useFiltersScreen>
export type CategoriesState = Frame['categoriesState']
export type SmartFiltersState = Frame['smartFiltersState']
export type PriceState = Frame['priceState']
export type OtherOptionsState = Frame['otherOptionsState']
