import type { Context, Domain } from '../../core/domain.ts'
import { categories, matches, products, type Store, stores } from './catalogue.ts'
import { offer } from './offer.ts'
import { productFields, recommendationSection } from './recommendations.ts'
import { pageOf, storeFields } from './stores.ts'

type Filter = { key: string; value: string }

const quickFilters = [
  { key: 'freeShipping', name: 'Envío gratis', type: 'TOGGLE' },
  { key: 'discount', name: 'En descuento', type: 'TOGGLE' },
  { key: 'verified', name: 'Tiendas verificadas', type: 'TOGGLE' },
  { key: 'category', name: 'Categorías', type: 'FACET', sectionId: 'categories' },
  { key: 'price', name: 'Precio', type: 'FACET', sectionId: 'price' },
]

export default {
  flags: {
    ENABLE_LENDING_INCENTIVES: 'on',
    ENABLE_PROSPECTS_GUESTS_ZERO_PERCENT_OPERATION: 'on',
    ENABLE_USER_LOGGED_3X0_6X0_ZUVERI_OPERATION: 'on',
  },
  resolvers: {
    Query: {
      marketplaceGuestOffer: () => offer,

      getMarketplaceQuickFilter: (_, { globalFiltersInput: { filters = [] } }) => ({
        countSelectedFilters: filters.length,
        filters: quickFilters.map((filter) => ({
          ...filter,
          selected: filters.some(({ key }: Filter) => key === filter.key),
        })),
      }),

      getProductCategoriesTree: () => ({ categories }),

      getAutocompleteSuggestion: (_, { getAutocompleteSuggestionInput: { term, size } }) =>
        suggestions([...products.map(({ name }) => name), ...categories.map(({ name }) => name)], term, size),
      getStoreAutocompleteSuggestion: (_, { GetStoreAutocompleteSuggestionInput: { term, size } }) =>
        suggestions(
          stores.map(({ name }) => name),
          term,
          size,
        ),
      getTopSearchedTerms: (_, { getTopSearchedTermsInput: { size } }) => ({
        hits: ['tenis', 'audífonos', 'cafetera', 'bicicleta', 'perfume', 'portátil', 'sillón', 'morral']
          .slice(0, size ?? 5)
          .map((term) => ({ term })),
      }),

      searchStoresV2: (_, { searchStoresV2Input: { term, page, size, sort, filters } }) => {
        const found = stores.filter((store) => isWanted(store, term, filters ?? []))
        if (sort === 'NAME') found.sort((a, b) => a.name.localeCompare(b.name))
        return { hits: pageOf(found, page ?? 0, size ?? 20).items }
      },

      getMarketplaceClientStoreRecommendations: (_, { getMarketplaceClientStoreRecommendationsInput: input }) => {
        const known = categories.find(({ id }) => id === input.category)?.name
        return storePage(
          stores.filter((store) => !known || store.categories.includes(known)),
          input.page,
          input.itemsAmountPerRequest,
        )
      },
      getMarketplaceStoreRecommendations: (_, { getMarketplaceStoreRecommendationsInput: { row, page, size } }) => {
        // Each row begins elsewhere, so that they don't look alike.
        const start = ((row ?? 0) * 4) % stores.length
        return storePage([...stores.slice(start), ...stores.slice(0, start)], page, size)
      },

      getRecommendationSections: (_, { input }, context: Context) => ({
        sections: input.sections.map((section: Parameters<typeof recommendationSection>[0]) =>
          recommendationSection(section, context),
        ),
      }),
    },
    Store: storeFields,
    Product: productFields,
  },
} satisfies Domain

function suggestions(names: string[], term: string, size?: number) {
  const found = names.filter((name) => term.trim() && matches(name, term))
  return { hits: found.slice(0, size ?? 5).map((name) => ({ term: name.toLowerCase() })) }
}

function isWanted(store: Store, term: string | undefined, filters: Filter[]) {
  if (term && ![store.name, ...store.categories].some((text) => matches(text, term))) return false
  return filters.every(({ key, value }) => {
    if (key === 'category') return store.categories.some((name) => matches(name, value))
    if (key === 'verified') return store.isVerified
    if (key === 'freeShipping') return store.freeShippingFrom !== null
    return true
  })
}

function storePage(found: Store[], page?: number, size?: number) {
  const { items, pagination } = pageOf(found, page ?? 0, size ?? 5)
  return { stores: items, pagination }
}
