import type { Context } from '../../core/domain.ts'
import { money } from '../../core/money.ts'
import { pictureUrl } from '../pictures/address.ts'
import { categories, type Product, priceOf, products, type Store, storeOf, stores } from './catalogue.ts'

type Request = { id: string; type: keyof typeof itemsByType; cursor?: string; size?: number }

const category = ({ id, name }: { id: string; name: string }, context: Context) => ({
  id,
  name,
  mainImageUrl: pictureUrl(context, 'product', products.find((product) => product.category === name)?.icon ?? 'tag'),
  action: 'SEARCH',
  criteria: { term: null, filters: [{ key: 'category', value: id }] },
})

const store = (store: Store, context: Context) => ({
  id: store.slug,
  name: store.name,
  mainImageUrl: pictureUrl(context, 'logo', store.icon),
  action: 'STORE',
  store,
})

const product = (product: Product) => ({ id: product.id, name: product.name, action: 'PRODUCT', product })

const popularFirst = [...stores].sort((a, b) => Number(b.isTopSeller) - Number(a.isTopSeller))
const cheapestFirst = [...products].sort((a, b) => b.discount - a.discount)

const itemsByType = {
  CATEGORY_RECOMMENDATIONS: (context: Context) => categories.map((item) => category(item, context)),
  ENTRYPOINT: (context: Context) => categories.map((item) => category(item, context)),
  STORE_RECOMMENDATIONS: (context: Context) => popularFirst.map((item) => store(item, context)),
  STORE_RECOMMENDATIONS_4x4: (context: Context) => popularFirst.slice(0, 4).map((item) => store(item, context)),
  BRAND_RECOMMENDATIONS: (context: Context) => popularFirst.map((item) => store(item, context)),
  PRODUCT_RECOMMENDATIONS: () => cheapestFirst.map(product),
}

export function recommendationSection({ id, type, cursor, size = 6 }: Request, context: Context) {
  const items: { id: string }[] = itemsByType[type](context)
  const start = cursor ? items.findIndex((item) => item.id === cursor) + 1 : 0
  const page = items.slice(start, start + size)
  const hasMore = start + size < items.length
  return {
    id,
    type,
    failed: false,
    items: page,
    pagination: { hasMore, nextCursor: hasMore ? page.at(-1)?.id : null, totalCount: items.length },
  }
}

/** How the schema's type `Product` reads a product of the catalogue. */
export const productFields = {
  brand: ({ brand }: Product) => ({ id: brand, name: brand }),
  isFavorite: () => false,
  items: (product: Product, _: unknown, context: Context) => {
    const seller = storeOf(product.store)
    return [
      {
        id: product.id,
        completeName: product.name,
        images: [{ id: product.icon, url: pictureUrl(context, 'product', product.icon) }],
        store: seller,
        seller: { id: product.store, name: seller?.name, offer: offerOf(product) },
        evaluatedShippingConditions: {
          freeShipping: priceOf(product) >= (seller?.freeShippingFrom ?? Number.POSITIVE_INFINITY),
          conditions: { minimumOrderAmount: seller?.freeShippingFrom ?? 0 },
        },
      },
    ]
  },
}

function offerOf(product: Product) {
  const price = priceOf(product)
  return {
    price,
    formattedPrice: money(price).formatted.full,
    listPrice: product.listPrice,
    formattedListPrice: money(product.listPrice).formatted.full,
    discountPercentage: product.discount,
    availableQuantity: product.stock,
  }
}
