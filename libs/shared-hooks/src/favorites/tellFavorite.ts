import { favoritesCacheKeys, marketplaceCacheKeys, merchantsCacheKeys } from '@kuvo/shared-query-cache-keys'
import type { InfiniteData, QueryClient } from '@tanstack/react-query'

type Marked = { id?: string; isFavorite?: boolean | null }
type Detail = { productDetail: Marked }
type Results = InfiniteData<{ hits?: Marked[] }>

/**
 * A heart that was given in one place shows in the others: on the product's page, in what searches have found, among a
 * merchant's products. The list of favourites is read anew.
 */
export function tellFavorite(queryClient: QueryClient, id: string, isFavorite: boolean) {
  const mark = <Product extends Marked>(product: Product) => (product.id === id ? { ...product, isFavorite } : product)
  queryClient.setQueryData<Detail>(marketplaceCacheKeys.productDetail.detail(id), (detail) =>
    detail ? { ...detail, productDetail: mark(detail.productDetail) } : detail,
  )
  for (const queryKey of [marketplaceCacheKeys.searchProducts.all(), merchantsCacheKeys.merchantProducts.all()])
    queryClient.setQueriesData<Results>({ queryKey }, (results) =>
      results ? { ...results, pages: results.pages.map((page) => ({ ...page, hits: page.hits?.map(mark) })) } : results,
    )
  void queryClient.invalidateQueries({ queryKey: favoritesCacheKeys.favorites.all() })
}
