import { useLeaveInShop } from '@kuvo/shared-hooks'
import { Page } from '@kuvo/ui-components'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { useFetchFavorites } from './hooks/useFetchFavorites'
import { EmptyState } from './states/EmptyState'
import { ErrorState } from './states/ErrorState'
import { LoadingState } from './states/LoadingState'
import { OptimalState } from './states/OptimalState'

export type FavoritesStackParamList = {
  FEATURE_MODULE_FAVORITES_MAIN?: {
    ampliParams?: { shouldNotFireEvent?: boolean }
    /** Where the way back leads. */
    onBack?: () => void
  }
}

export const FavoritesUIStates = { EmptyState, ErrorState, LoadingState, OptimalState }

/** The products that somebody has marked in the shop. */
export function FavoritesScreen() {
  const { t } = useTranslation('feature-module-favorites', { keyPrefix: 'favorites' })
  return (
    <Page title={t('header')} onBack={useLeaveInShop()}>
      <Favorites />
    </Page>
  )
}

function Favorites() {
  const favorites = useFetchFavorites()
  const { data, error, isError, isSuccess, isFetching, hasNextPage, refetch, fetchNext } = favorites
  const UI = FavoritesUIStates
  // Whoever takes away all that is loaded has more further on.
  const isUsedUp = isSuccess && data.length === 0 && hasNextPage
  const readOn = useEffectEvent(fetchNext)
  useEffect(() => {
    if (isUsedUp && !isFetching) readOn()
  }, [isUsedUp, isFetching])

  if (data.length > 0) return <UI.OptimalState favorites={favorites} />
  if (isError) return <UI.ErrorState error={error} refetch={refetch} />
  if (!isSuccess || isUsedUp) return <UI.LoadingState />
  return <UI.EmptyState />
}
