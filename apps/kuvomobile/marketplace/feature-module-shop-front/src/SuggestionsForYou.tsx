import { isClientRecommendationShown, useClientRecommendationsManager } from '@kuvo/shared-hooks'
import { SEARCH_AND_FILTERS_ACTIONS } from '@kuvo/shared-state'
import { FeatureMarketplaceRoutes } from '@kuvo/util-navigation'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { Front } from './Front'
import { type SuggestionsContext, SuggestionsForYouContext } from './SuggestionsForYouContext'

const screenName = FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU

/** The shop's tab: the rows that the flag service configures, or else what the server lays out. */
export function SuggestionsForYou({ context }: { context: SuggestionsContext }) {
  const { recommendations, isLoading } = useClientRecommendationsManager({ screenName })
  const dispatch = useDispatch()
  useFocusEffect(
    useCallback(() => {
      // What a search was limited to ends here.
      dispatch(SEARCH_AND_FILTERS_ACTIONS.setSearchContextOptions([]))
      dispatch(SEARCH_AND_FILTERS_ACTIONS.setSearchContextSelectedOptionName(null))
    }, [dispatch]),
  )
  return (
    <SuggestionsForYouContext value={context}>
      <Front isUndecided={isLoading} rows={(recommendations ?? []).filter(isClientRecommendationShown)} />
    </SuggestionsForYouContext>
  )
}
