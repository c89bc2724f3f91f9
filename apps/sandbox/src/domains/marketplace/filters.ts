import { priceOf } from './catalogue.ts'
import { type Category, categories } from './categories.ts'
import { type Filter, facets, findProducts } from './search.ts'

type Search = { term?: string | null; filters?: Filter[] | null; sort?: string | null }
type Chosen = (key: string, ...values: string[]) => boolean

const chosenIn =
  (filters: Filter[]): Chosen =>
  (key, ...values) =>
    filters.some((filter) => filter.key === key && (values.length === 0 || values.includes(filter.value)))

const without = ({ filters, ...search }: Search, ...keys: string[]) => ({
  ...search,
  filters: (filters ?? []).filter(({ key }) => !keys.includes(key)),
})

/** Only what would find something, and how much; what is chosen stays, so that it can be taken back. */
function valuesOf(key: string, search: Search, isChosen: Chosen) {
  const found = findProducts(without(search, key)).flatMap((product) => facets[key]?.valuesOf(product) ?? [])
  const counts = Map.groupBy(found, (value) => value)
  for (const filter of search.filters ?? []) {
    if (filter.key === key && !counts.has(filter.value)) counts.set(filter.value, [])
  }
  return [...counts].map(([value, { length }]) => ({
    value,
    name: value === 'true' ? facets[key]?.name : (facets[key]?.nameOf?.(value) ?? value),
    count: length,
    selected: isChosen(key, value),
  }))
}

const categoryKeys = ['category-1', 'category-2', 'category-3']

function treeOf(search: Search, isChosen: Chosen) {
  const found = new Set(findProducts(without(search, ...categoryKeys)).flatMap((product) => product.categories))
  const branch = (level: number) => (category: Category) => ({
    ...category,
    selected: isChosen(categoryKeys[level] ?? '', category.id, category.name),
    subCategories: shown(category.subCategories, level + 1),
  })
  const shown = (all: Category[], level: number): object[] =>
    all.filter((category) => found.has(category)).map(branch(level))
  return shown(categories, 0)
}

function priceRangeOf(search: Search) {
  const prices = findProducts(without(search, 'min-price', 'max-price')).map(priceOf)
  const [minPrice, maxPrice] = prices.length > 0 ? [Math.min(...prices), Math.max(...prices)] : [0, 0]
  const chosen = (key: string) => Number(search.filters?.find((filter) => filter.key === key)?.value ?? Number.NaN)
  const [from, to] = [chosen('min-price'), chosen('max-price')]
  return {
    minPrice,
    maxPrice,
    selected: { from: Number.isNaN(from) ? minPrice : from, to: Number.isNaN(to) ? maxPrice : to },
  }
}

/** In smart mode a group that everything belongs to is left out: it would tell nothing apart. */
export function filtersOf({ smartMode, ...search }: Search & { smartMode?: boolean | null }) {
  const isChosen = chosenIn(search.filters ?? [])
  const { length } = findProducts(search)
  const groups = Object.entries(facets).map(([key, { name }]) => ({
    key,
    name,
    values: valuesOf(key, search, isChosen),
  }))
  return {
    categories: treeOf(search, isChosen),
    priceRange: priceRangeOf(search),
    filters: groups.filter(
      ({ values }) =>
        values.length > 0 && (!smartMode || values.some(({ count, selected }) => selected || count < length)),
    ),
  }
}

const featured = ['free-shipping', 'regular-discount', 'bnpn', 'physical-store']
const generic = ['brand', 'sellername', 'colores', 'talla']
const orders = {
  RELEVANCE_DESC: 'Recomendados',
  ORDERS_DESC: 'Más vendidos',
  RELEASE_DESC: 'Más recientes',
  DISCOUNT_DESC: 'Mayor descuento',
  PRICE_ASC: 'Menor precio',
  PRICE_DESC: 'Mayor precio',
}

/** The sections of the sheet in which a search is refined, each with what its type needs. */
export function sectionsOf(search: Search) {
  const isChosen = chosenIn(search.filters ?? [])
  const isAnyChosen = (...keys: string[]) => keys.some((key) => isChosen(key))
  const sort = search.sort || 'RELEVANCE_DESC'
  const sections = [
    {
      id: 'sort',
      name: 'Ordenar por',
      type: 'SORT_BY',
      anySelected: sort !== 'RELEVANCE_DESC',
      options: Object.entries(orders).map(([key, name]) => ({ key, name, selected: key === sort })),
    },
    {
      id: 'featured',
      name: 'Destacados',
      type: 'FEATURED',
      anySelected: isAnyChosen(...featured),
      filters: featured.map((key) => ({
        key,
        name: facets[key]?.name,
        iconUrl: facets[key]?.icon,
        values: [{ value: 'true', name: facets[key]?.name, selected: isChosen(key, 'true') }],
      })),
    },
    {
      id: 'categories',
      name: 'Categorías',
      type: 'CATEGORY_SELECTION',
      anySelected: isAnyChosen(...categoryKeys),
      categories: treeOf(search, isChosen),
    },
    {
      id: 'price',
      name: 'Precio',
      type: 'PRICE_SELECTION',
      anySelected: isAnyChosen('min-price', 'max-price'),
      priceRange: priceRangeOf(search),
    },
    ...generic.map((key) => ({
      id: key,
      name: facets[key]?.name,
      type: 'GENERIC',
      key,
      placeholder: `Busca por ${facets[key]?.name.toLowerCase()}`,
      anySelected: isChosen(key),
      values: valuesOf(key, search, isChosen),
    })),
  ]
  return {
    totalResults: findProducts(search).length,
    sections: sections.filter((section) => !('values' in section) || section.values.length > 0),
  }
}

/** The chips above the results: switches of their own, then those that lead to a section. */
export function quickFiltersOf({ filters }: Search) {
  const isChosen = chosenIn(filters ?? [])
  const switches = featured.slice(0, 3).map((key) => ({
    key,
    name: facets[key]?.name,
    iconUrl: facets[key]?.icon,
    type: 'SINGLE_SELECTION',
    selected: isChosen(key, 'true'),
    sectionId: 'featured',
  }))
  const doors = [
    { key: 'category-1', name: 'Categorías', sectionId: 'categories', keys: categoryKeys },
    { key: 'min-price', name: 'Precio', sectionId: 'price', keys: ['min-price', 'max-price'] },
    { key: 'brand', name: 'Marca', sectionId: 'brand', keys: ['brand'] },
  ].map(({ keys, ...door }) => ({ ...door, type: 'MULTI_SELECTION', selected: keys.some((key) => isChosen(key)) }))
  return { countSelectedFilters: filters?.length ?? 0, filters: [...switches, ...doors] }
}
