import { FavoriteProductCard } from './components/FavoriteProductCard'
import { FavoritesPopover } from './components/FavoritesPopover'
import { UnfavoriteToast } from './components/UnfavoriteToast'
import { FavoritesScreen } from './FavoritesScreen'
import { useFavoritesAmpliEvents } from './hooks/useFavoritesAmpliEvents'
import { useFetchFavorites } from './hooks/useFetchFavorites'
import { useRemoveFavorite } from './hooks/useRemoveFavorite'

export const FavoritesModuleComponents = { FavoriteProductCard, FavoritesPopover, UnfavoriteToast }

export const FavoritesModuleHooks = { useFetchFavorites, useFavoritesAmpliEvents, useRemoveFavorite }

export const FavoritesScreens = { FavoritesScreen }
