import type { Context } from '../../core/domain.ts'
import { notFound } from '../../core/errors.ts'
import { pictureUrl } from '../pictures/address.ts'
import { categoryOf, type Product, productOf, products, type Store, stores } from './catalogue.ts'
import { type Category, categories } from './categories.ts'
import { findProducts } from './search.ts'
import { pageOf } from './stores.ts'

type Request = { id: string; type: keyof typeof itemsByType; cursor?: string; size?: number }

export const searchIn = (filters: { key: string; value: string }[], term: string | null = null) => ({
  action: 'PRODUCT_SEARCH',
  criteria: { term, filters },
})

export const pictureOf = ({ id }: Category) =>
  products.find((product) => product.categories.some((each) => each.id === id))?.icon ?? 'tag'

const category = (item: Category, context: Context) => ({
  id: item.id,
  name: item.name,
  mainImageUrl: pictureUrl(context, 'product', pictureOf(item)),
  ...searchIn([{ key: 'category-1', value: item.id }]),
})

const store = (store: Store, context: Context) => ({
  id: store.slug,
  name: store.name,
  mainImageUrl: pictureUrl(context, 'logo', store.icon),
  action: 'OPEN_MERCHANT_PROFILE',
  store,
})

/** In front of what it sells. */
const shopWindow = (item: Store, context: Context) => ({
  ...store(item, context),
  mainImageUrl: pictureUrl(
    context,
    'product',
    products.findLast((each) => each.store === item.slug)?.icon ?? item.icon,
  ),
})

/** Searches in the marketing team's words. */
const entries = [
  { id: 'phones', name: 'Celulares para <b>estrenar hoy</b>', ...searchIn([], 'celular') },
  { id: 'gifts', name: 'Regalos de <b>hasta $ 100.000</b>', ...searchIn([{ key: 'max-price', value: '100000' }]) },
  {
    id: 'house',
    name: 'Todo para <b>la casa</b>',
    ...searchIn([{ key: 'category-1', value: 'hogar-y-remodelacion' }]),
  },
  { id: 'deals', name: 'Lo que <b>bajó de precio</b>', ...searchIn([{ key: 'collection-id', value: 'ofertas' }]) },
]

const product = (product: Product) => ({ id: product.id, name: product.name, product })

const popularFirst = [...stores].sort((a, b) => Number(b.isTopSeller) - Number(a.isTopSeller))
const cheapestFirst = [...products].sort((a, b) => b.discount - a.discount)

const itemsByType = {
  CATEGORY_RECOMMENDATIONS: (context: Context) => categories.map((item) => category(item, context)),
  ENTRYPOINT: () => entries,
  STORE_RECOMMENDATIONS: (context: Context) => popularFirst.map((item) => store(item, context)),
  STORE_RECOMMENDATIONS_4x4: (context: Context) => popularFirst.slice(0, 4).map((item) => shopWindow(item, context)),
  BRAND_RECOMMENDATIONS: (context: Context) => popularFirst.map((item) => store(item, context)),
  PRODUCT_RECOMMENDATIONS: () => cheapestFirst.map(product),
}

export function recommendationSection({ id, type, cursor, size = 6 }: Request, context: Context) {
  // What nobody recommends anything for today, and what the recommending service can't answer.
  const isFailed = id.startsWith('unanswered')
  const items: { id: string }[] = isFailed || id.startsWith('nothing') ? [] : itemsByType[type](context)
  const start = cursor ? items.findIndex((item) => item.id === cursor) + 1 : 0
  const page = items.slice(start, start + size)
  const hasMore = start + size < items.length
  return {
    id,
    type,
    failed: isFailed,
    items: page,
    pagination: { hasMore, nextCursor: hasMore ? page.at(-1)?.id : null, totalCount: items.length },
  }
}

/** A category that nobody sells in stands for everything: the marketing team's words are no catalogue's. */
export function recommendedProducts(wanted: string | null | undefined, page?: number | null, size?: number | null) {
  const known = categories.some(({ id, name }) => wanted === id || wanted === name)
  const found = findProducts(
    known && wanted ? { filters: [{ key: 'category-1', value: wanted }] } : { sort: 'ORDERS_DESC' },
  )
  const { items, pagination } = pageOf(found, page ?? 0, size ?? 5)
  return { products: items, pagination }
}

/** What goes with a product: more of its category first, and never itself. */
export function goesWith(productId: string, page?: number | null, size?: number | null, store?: string | null) {
  const seen = productOf(productId)
  if (!seen) throw notFound('There is no such product')
  const isAlike = (other: Product) => Number(categoryOf(other) === categoryOf(seen))
  const found = products
    .filter((other) => other !== seen && (!store || other.store === store))
    .sort((a, b) => isAlike(b) - isAlike(a))
  const { items, pagination } = pageOf(found, page ?? 0, size ?? 5)
  return { category: categoryOf(seen), products: items, pagination }
}
