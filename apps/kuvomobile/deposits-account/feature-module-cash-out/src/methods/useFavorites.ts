import { DEPOSITS_FEATURE_TOGGLES, useDynamicToggle } from '@kuvo/data-access-feature-toggle'
import { useDebounce } from '@kuvo/shared-hooks'
import { FeatureModuleCashFlowCashOutRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { keepPreviousData } from '@tanstack/react-query'
import { useState } from 'react'
import { type DepositsFavorite, useGetFavoriteAccounts } from '../favorites/favorites'
import { useFavoriteAccountForm } from '../favorites/useFavoriteAccountForm'
import { useCashOutContext, useCashOutForm } from '../flow/CashOutProvider'

const FAVORITES_PAGE_SIZE = 5
const FAVORITES_LIST_SOURCE_NAME = 'favorites'
const PAUSE_MS = 400

/** The favourites on the first step: searched by the server, some more at each press. */
export function useFavorites() {
  const isFavoritesEnabled = useDynamicToggle({
    toggleName: DEPOSITS_FEATURE_TOGGLES.CASH_OUT_FAVORITES_OPERATIONAL,
    defaultValue: true,
  })
  const { events, setFavorite } = useCashOutContext()
  const { reset } = useCashOutForm()
  const navigation = useKuvoNavigation()
  const choice = useFavoriteAccountForm()
  const [search, setSearch] = useState('')
  const [asked, setAsked] = useState({ search: '', first: FAVORITES_PAGE_SIZE })
  const ask = useDebounce((text: string) => setAsked({ search: text.trim(), first: FAVORITES_PAGE_SIZE }), PAUSE_MS)
  const { data, isPending, isLoadingError, refetch } = useGetFavoriteAccounts(
    { first: asked.first, ...(asked.search && { search: asked.search }) },
    { enabled: isFavoritesEnabled, placeholderData: keepPreviousData },
  )
  const { edges = [], pageInfo } = data?.getFavoriteAccounts ?? {}
  return {
    data: { favorites: edges, hasNextFavoritesPage: pageInfo?.hasNextPage ?? false, search },
    statuses: {
      isFavoritesEnabled,
      isLoading: isPending,
      isError: isLoadingError,
      isResolving: choice.isPending,
      hasUnresolved: choice.isError,
    },
    actions: {
      handleSearch(text: string) {
        setSearch(text)
        ask(text)
      },
      handleAskAgain: () => void refetch(),
      handleLoadMoreFavorites: () =>
        setAsked(({ first, ...rest }) => ({ ...rest, first: first + FAVORITES_PAGE_SIZE })),
      handleNavigateToFavorite(favorite: DepositsFavorite) {
        const [account] = favorite.accounts
        const hasMultipleAccounts = favorite.accounts.length > 1
        if (!account) return
        reset()
        setFavorite(favorite)
        events.SELECT_CASH_OUT_FAVORITE({ hasMultipleAccounts, sourceList: FAVORITES_LIST_SOURCE_NAME })
        if (hasMultipleAccounts) navigation.navigate(Routes.CASH_OUT_FAVORITE_ACCOUNTS)
        else choice.mutate({ account, favorite })
      },
    },
  }
}
