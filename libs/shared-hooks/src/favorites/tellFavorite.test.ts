import { marketplaceCacheKeys } from '@kuvo/shared-query-cache-keys'
import { QueryClient } from '@tanstack/react-query'
import { tellFavorite } from './tellFavorite'

test('a heart shows on the product’s page and in every search that found it, and on no other product', () => {
  const queryClient = new QueryClient()
  const detail = marketplaceCacheKeys.productDetail.detail('1')
  const searches = ['tenis', 'zapatos'].map((term) =>
    marketplaceCacheKeys.searchProducts.detail('ana', term, 'RELEVANCE_DESC', '[]'),
  )
  queryClient.setQueryData(detail, { productDetail: { id: '1', isFavorite: false } })
  const before = { pages: [{ hits: [{ id: '2', isFavorite: false }] }, { hits: [{ id: '1', isFavorite: false }] }, {}] }
  for (const search of searches) queryClient.setQueryData(search, before)

  const row = ['product-recommendations-merchant-profile-cumbre', 'ana', 'Lo más llevado', 1]
  queryClient.setQueryData(row, { pages: [{ products: [{ id: '1', isFavorite: false }], nextPage: 1 }] })

  tellFavorite(queryClient, '1', true)
  expect(queryClient.getQueryData(row)).toEqual({ pages: [{ products: [{ id: '1', isFavorite: true }], nextPage: 1 }] })
  expect(queryClient.getQueryData(detail)).toEqual({ productDetail: { id: '1', isFavorite: true } })
  for (const search of searches) {
    expect(queryClient.getQueryData(search)).toEqual({
      pages: [{ hits: [{ id: '2', isFavorite: false }] }, { hits: [{ id: '1', isFavorite: true }] }, {}],
    })
  }
  // What nobody has opened yet isn't made up.
  tellFavorite(queryClient, '3', true)
  expect(queryClient.getQueryData(marketplaceCacheKeys.productDetail.detail('3'))).toBeUndefined()
  queryClient.clear()
})
