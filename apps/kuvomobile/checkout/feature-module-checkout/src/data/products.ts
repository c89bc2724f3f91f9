import { request } from '@kuvo/data-access-graphql'
import { REMOVE_FAVORITE_MUTATION, SAVE_FAVORITE_MUTATION } from './mutations'
import { GET_PRODUCT_RECOMMENDATIONS_QUERY } from './queries'
import { onlyNumbers, reported } from './reported'
import { SessionMonitorEvent } from './SessionMonitorEvent'
import type { WithClient } from './types'
import { failure } from './vocabulary'

type Page = WithClient<{ category: string; page?: number | null; pageSize?: number }>

export const getProductRecommendations = ({ gqlClient, category, page = 0, pageSize = 5 }: Page) => {
  const extra = { category, ...onlyNumbers({ page, size: pageSize }) }
  return reported({ action: SessionMonitorEvent.GET_PRODUCT_RECOMMENDATIONS, extra }, async () => {
    if (page === null) throw new Error(failure('Page is required'))
    const input = { page, category, itemsAmountPerRequest: pageSize }
    const variables = { getMarketplaceClientProductRecommendationsInput: input }
    const data = await request(gqlClient, GET_PRODUCT_RECOMMENDATIONS_QUERY, { variables, failure, partial: true })
    const products = data.getMarketplaceClientProductRecommendations?.products
    return { products, nextPage: products?.length ? page + 1 : null }
  })
}

type Product = WithClient<{ productId: string }>

const extraOf = (productId?: string) => (productId ? { productId } : {})

export const saveSearchProductFavorite = ({ gqlClient, productId }: Product) =>
  reported(
    {
      action: SessionMonitorEvent.UPDATE_SEARCH_PRODUCT_FAVORITE,
      extra: extraOf(productId),
      log: 'saveSearchProductFavorite',
    },
    async () => {
      const variables = { saveFavoriteProductInput: { productId } }
      await request(gqlClient, SAVE_FAVORITE_MUTATION, { variables, failure })
    },
  )

export const removeSearchProductFavorite = ({ gqlClient, productId }: Product) =>
  reported(
    {
      action: SessionMonitorEvent.UPDATE_SEARCH_PRODUCT_FAVORITE,
      extra: extraOf(productId),
      log: 'removeSearchProductFavorite',
    },
    async () => {
      const variables = { removeFavoriteProductInput: { productId } }
      await request(gqlClient, REMOVE_FAVORITE_MUTATION, { variables, failure })
    },
  )
