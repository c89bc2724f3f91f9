import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { useImagePrefetch } from '@kuvo/shared-hooks'
import { SEARCH_AND_FILTERS_ACTIONS, type SearchAndFiltersState } from '@kuvo/shared-state'
import { useDispatch } from 'react-redux'

/** For choosing what the search is limited to. */
export function useSearchContext({ searchContext }: Pick<SearchAndFiltersState, 'searchContext'>) {
  const dispatch = useDispatch()
  const { options, selectedOptionName: selectedValue } = searchContext
  const icons = options.flatMap(({ iconUrl }) => iconUrl || [])
  useImagePrefetch(icons, {
    errorMessagePrefix: 'Failed to prefetch search context option image',
    delayBetweenRequests: 50,
    onError: (error, imageUrl) => {
      const tags = { context: 'SearchContextSelector', action: 'image_prefetch', imageUrl }
      AppSessionMonitor.captureException(error, { tags })
    },
  })
  const handleValueChange = (value: string | number) =>
    dispatch(SEARCH_AND_FILTERS_ACTIONS.setSearchContextSelectedOptionName(String(value)))
  return { options, selectedValue, handleValueChange }
}
