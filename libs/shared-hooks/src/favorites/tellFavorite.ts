import { favoritesCacheKeys, marketplaceCacheKeys, merchantsCacheKeys } from '@kuvo/shared-query-cache-keys'
import type { InfiniteData, Query, QueryClient } from '@tanstack/react-query'

type Marked = { id?: string; isFavorite?: boolean | null }
type Detail = { productDetail: Marked }
type Results = InfiniteData<{ hits?: Marked[]; products?: Marked[] }>

/**
 * A heart that was given in one place shows in the others: on the product's page, in what searches have found, among a
 * merchant's products and what is recommended above them. The list of favourites is read anew.
 */
export function tellFavorite(queryClient: QueryClient, id: string, isFavorite: boolean) {
  const mark = <Product extends Marked>(product: Product) => (product.id === id ? { ...product, isFavorite } : product)
  queryClient.setQueryData<Detail>(marketplaceCacheKeys.productDetail.detail(id), (detail) =>
    detail ? { ...detail, productDetail: mark(detail.productDetail) } : detail,
  )
  const lists = [
    { queryKey: marketplaceCacheKeys.searchProducts.all() },
    { queryKey: merchantsCacheKeys.merchantProducts.all() },
    { predicate: ({ queryKey: [row] }: Query) => typeof row === 'string' && row.includes('product-recommendations') },
  ]
  for (const list of lists)
    queryClient.setQueriesData<Results>(list, (results) =>
      results
        ? {
            ...results,
            pages: results.pages.map(({ hits, products, ...page }) => ({
              ...page,
              ...(hits && { hits: hits.map(mark) }),
              ...(products && { products: products.map(mark) }),
            })),
          }
        : results,
    )
  void queryClient.invalidateQueries({ queryKey: favoritesCacheKeys.favorites.all() })
}
