/*
 * Filters, sorts and pages the catalogue's products and stores. `findProducts` and `findStores`
 * run a text term and the filters through the same `passes` and `has`, then order what is left by
 * a named comparer. `facets` supplies both the values a product offers and the test for a filter
 * on them, so the two can't drift apart. `pageFrom` cuts a finished result into pages by offset,
 * which holds only while the same search keeps giving the same order.
 */
import { badInput } from '../../core/errors.ts'
import { locationsOf } from '../merchants/locations.ts'
import {
  categoryOf,
  type Item,
  matches,
  type Product,
  priceOf,
  products,
  type Store,
  stockOf,
  storeOf,
  stores,
} from './catalogue.ts'

export type Filter = { key: string; value: string }

const variation = (type: string) => (product: Product) => [
  ...new Set(
    product.items
      .flatMap(({ variations }: Item) => variations.filter((one) => one.type === type))
      .map(({ value }) => value),
  ),
]
/**
 * A yes-or-no facet has the one value 'true' or none, so filtering by 'false' matches nothing.
 */
const only = (condition: boolean) => (condition ? ['true'] : [])

export const collections: Record<string, (product: Product) => boolean> = {
  ofertas: ({ discount }) => discount >= 20,
  'para-la-casa': (product) => categoryOf(product) === 'Hogar y remodelación',
}

/** Sellers go by their names, but for one whose name was taken. */
const sellerOf = (slug: string) => {
  const name = storeOf(slug)?.name
  // Of two stores with one name, the first in `stores` goes by the name and the other by its slug,
  // which keeps their filter values distinct.
  return stores.find((store) => store.name === name)?.slug === slug && name ? name : slug
}
const sellerNamed = (value: string) => stores.find(({ slug, name }) => name === value || slug === value)

/** What products can be told apart by. A filter's value is one of those that the product has. */
export const facets: Record<
  string,
  {
    name: string
    icon?: string
    valuesOf: (product: Product) => string[]
    nameOf?: (value: string) => string | undefined
  }
> = {
  'free-shipping': { name: 'Envío gratis', icon: 'truck', valuesOf: (product) => only(shipsFree(product)) },
  'regular-discount': { name: 'En descuento', icon: 'tag', valuesOf: ({ discount }) => only(discount > 0) },
  bnpn: { name: 'Paga con PSE', icon: 'bank', valuesOf: ({ store }) => only(storeOf(store)?.isVerified ?? false) },
  'physical-store': {
    name: 'Con tienda física',
    icon: 'storefront',
    valuesOf: ({ store }) => only(locationsOf(store).length > 0),
  },
  brand: { name: 'Marca', valuesOf: ({ brand }) => [brand] },
  sellername: {
    name: 'Tienda',
    valuesOf: ({ store }) => [sellerOf(store)],
    nameOf: (value) => sellerNamed(value)?.name,
  },
  colores: { name: 'Color', valuesOf: variation('COLOR') },
  talla: { name: 'Talla', valuesOf: variation('SIZE') },
}

const levels: Record<string, number> = { 'category-1': 0, 'category-2': 1, 'category-3': 2 }

function has(product: Product, { key, value }: Filter) {
  const level = levels[key]
  // Either the id or the name of the category will do. A product without a category at this depth
  // has neither, so it fails.
  if (level !== undefined) return [product.categories[level]?.id, product.categories[level]?.name].includes(value)
  if (key === 'min-price') return priceOf(product) >= Number(value)
  if (key === 'max-price') return priceOf(product) <= Number(value)
  if (key === 'store-slug') return product.store === value
  if (key === 'collection-id') return collections[value]?.(product) ?? false
  const facet = facets[key]
  if (!facet) throw badInput(`There is no filter "${key}"`)
  return facet.valuesOf(product).includes(value)
}

/** Values of one key widen the search, another key narrows it. */
function passes(product: Product, filters: Filter[]) {
  // Without filters there are no groups, and `every` over nothing is true, so the product passes.
  return [...Map.groupBy(filters, ({ key }) => key).values()].every((same) =>
    same.some((filter) => has(product, filter)),
  )
}

type Search = { term?: string | null; filters?: Filter[] | null; sort?: string | null }

const categoryNamesOf = ({ categories }: Product) => categories.map(({ name }) => name)

export function findProducts({ term, filters, sort }: Search) {
  const found = products.filter(
    (product) =>
      (!term || [product.name, product.brand, ...categoryNamesOf(product)].some((text) => matches(text, term))) &&
      passes(product, filters ?? []),
  )
  // `filter` made a new array, so sorting in place leaves the catalogue's order alone. Ties keep
  // that order, as the sort is stable.
  return found.sort(orderOf(productOrders, sort))
}

type Order<Of> = (a: Of, b: Of) => number

function orderOf<Of>(orders: Record<string, Order<Of>>, sort: string | null | undefined) {
  const order = sort ? orders[sort] : () => 0
  if (!order) throw badInput(`There is no order "${sort}". There are ${Object.keys(orders).join(', ')}.`)
  return order
}

/**
 * A negative result puts `a` first: with `a` in stock and `b` sold out, RELEVANCE_DESC gives 0 - 1
 * = -1.
 */
const productOrders: Record<string, Order<Product>> = {
  // What can't be bought comes last.
  RELEVANCE_DESC: (a, b) => Number(stockOf(b) > 0) - Number(stockOf(a) > 0),
  ORDERS_DESC: (a, b) => b.orders - a.orders,
  // Ids are text, and as text '10000' would sort below '9999', hence the numbers.
  RELEASE_DESC: (a, b) => Number(b.id) - Number(a.id),
  DISCOUNT_DESC: (a, b) => b.discount - a.discount,
  PRICE_ASC: (a, b) => priceOf(a) - priceOf(b),
  PRICE_DESC: (a, b) => priceOf(b) - priceOf(a),
}

const soldBy = ({ slug }: Store) => products.filter(({ store }) => store === slug)
const ordersOf = (store: Store) => soldBy(store).reduce((sum, { orders }) => sum + orders, 0)

const storeOrders: Record<string, Order<Store>> = {
  RECOMMENDED: (a, b) => Number(b.isTopSeller) - Number(a.isTopSeller),
  SCORE_B: (a, b) => ordersOf(b) - ordersOf(a),
  STORE_NAME_ASC: (a, b) => a.name.localeCompare(b.name),
  STORE_NAME_DESC: (a, b) => b.name.localeCompare(a.name),
}

/** A store passes a filter with any of its products. */
export function findStores({ term, filters, sort }: Search) {
  // One product has to pass the filters by itself; two that pass half each don't count. A store
  // without products is never found, even with no filters.
  const found = stores.filter(
    (store) =>
      (!term || [store.name, ...soldBy(store).flatMap(categoryNamesOf)].some((text) => matches(text, term))) &&
      soldBy(store).some((product) => passes(product, filters ?? [])),
  )
  return found.sort(orderOf(storeOrders, sort))
}

export function shipsFree(product: Product) {
  // Null and an unknown store both mean no free shipping, whereas 0 is a real minimum.
  const minimum = storeOf(product.store)?.freeShippingFrom
  return typeof minimum === 'number' && priceOf(product) >= minimum
}

/** A page of a search begins where the cursor says; the next one's is nobody's business but ours. */
export function pageFrom<Found>(found: Found[], cursor: string | null | undefined, size: number) {
  // 'ab20' starts at 20 and no cursor at 0; other text becomes NaN and is refused.
  const start = cursor ? Number(/^ab(\d+)$/.exec(cursor)?.[1] ?? Number.NaN) : 0
  if (Number.isNaN(start)) throw badInput('There is no such page')
  // With 25 found and size 10 the cursors run ab10, ab20, null. A page that ends exactly at the
  // last hit gives null too, so no empty page follows.
  const end = start + size
  return { hits: found.slice(start, end), nextCursor: end < found.length ? `ab${end}` : null }
}

/** Where a search could go on: in what it is limited to now, or everywhere. */
export function contextsOf(filters: Filter[], term: string | null | undefined) {
  const [slug] = filters.filter(({ key }) => key === 'store-slug' || key === 'sellername').map(({ value }) => value)
  const store = slug ? sellerNamed(slug) : undefined
  if (!store) return []
  // The other filters are dropped; the term alone is carried over.
  const here = { term, sort: null, filters: [{ key: 'store-slug', value: store.slug }] }
  return [
    { name: store.name, icon: store.icon, sourceType: 'STORE', criteria: here },
    { name: 'Todo Kuvo', icon: 'sun-horizon', sourceType: 'KUVO', criteria: { term, sort: null, filters: [] } },
  ]
}
