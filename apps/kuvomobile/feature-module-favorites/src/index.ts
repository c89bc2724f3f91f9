// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { FavoritesModuleAdapters, FavoritesModuleGqlOperations } from './data/favorites'
export type { FavoritesStackParamList } from './FavoritesScreen'
export { FavoritesModuleComponents, FavoritesModuleHooks, FavoritesScreens } from './registries'
export { favoritesStore } from './state/favoritesStore'
