import type { Context, Domain, Person } from '../../core/domain.ts'
import { badInput, notFound } from '../../core/errors.ts'
import { pictureUrl } from '../pictures/address.ts'
import { accountRoutes } from './accounts.ts'
import { matches, productOf, products, type Store, stores } from './catalogue.ts'
import { type Category, categories } from './categories.ts'
import { filtersOf, quickFiltersOf, sectionsOf } from './filters.ts'
import { homeLayout, landingPage } from './home.ts'
import { livePlayer } from './liveShopping.ts'
import { offerFor } from './offer.ts'
import { people, recommendationsFor } from './people.ts'
import { detailFields, favoriteFields, marketplaceState, productFields } from './products.ts'
import { goesWith, recommendationSection, recommendedProducts } from './recommendations.ts'
import { reportIssue } from './reports.ts'
import { contextsOf, findProducts, findStores, pageFrom } from './search.ts'
import { pageOf, storeFields } from './stores.ts'

export default {
  state: marketplaceState,
  flags: {
    ENABLE_CAROUSEL_CAMPAIGN_BANNERS_RELEASE: 'on',
    ENABLE_LENDING_INCENTIVES: 'on',
    ENABLE_MARKETPLACE_CLIENT_RECOMMENDATIONS: { config: recommendationsFor.everybody },
    ENABLE_PROSPECTS_GUESTS_ZERO_PERCENT_OPERATION: 'on',
    ENABLE_USER_LOGGED_3X0_6X0_ZUVERI_OPERATION: 'on',
    ENABLE_FREE_SHIPPING_NEW_VERSION_RELEASE: 'on',
    GLOBAL_FILTERS_RELEASE: 'on',
    IS_FREE_SHIPPING_ENABLED: 'on',
    SEARCH_CONTEXT_RELEASE: 'on',
  },
  people,
  routes(app) {
    accountRoutes(app)
    livePlayer(app)
  },
  resolvers: {
    Query: {
      marketplaceGuestOffer: (_, __, context) => offerFor(context),
      getComprarTabLayout: (_, __, context) => homeLayout(context),
      getLandingPageLayout: (_, { input: { id } }) => landingPage(id),

      searchProducts: (_, { searchProductsInput: { cursor, page, size, useCursor, ...search } }, context) => {
        if (!useCursor && typeof page !== 'number') throw badInput('Say which page: by "useCursor" or by its number')
        const found = findProducts(search)
        const { hits, nextCursor } = useCursor
          ? pageFrom(found, cursor, size ?? 20)
          : { hits: pageOf(found, page, size ?? 10).items, nextCursor: null }
        return {
          hits,
          pagination: { totalResults: found.length, nextCursor },
          searchContext: contextsOf(search.filters ?? [], search.term).map(({ icon, ...option }) => ({
            ...option,
            iconUrl: pictureUrl(context, 'logo', icon),
          })),
        }
      },
      getProductDetails: (_, { getProductDetailsInput: { productId } }) => ({ product: productOf(productId) ?? null }),

      getMarketplaceFilters: (_, { getMarketplaceFiltersInput: input }) => filtersOf(input),
      getMarketplaceFilterSections: (_, { getMarketplaceFiltersInput: input }) => sectionsOf(input),
      getMarketplaceQuickFilter: (_, { globalFiltersInput: input }) => quickFiltersOf(input),
      getProductCategoriesTree: () => ({ categories }),

      getAutocompleteSuggestion: (_, { getAutocompleteSuggestionInput: { term, size } }) =>
        suggestions([...categoryNames, ...products.map(({ name }) => name)], term, size),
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

      searchStoresV2: (_, { searchStoresV2Input: { page, size, ...search } }) => ({
        hits: pageOf(findStores(search), page ?? 0, size ?? 20).items,
      }),

      getMarketplaceClientProductRecommendations: (_, { getMarketplaceClientProductRecommendationsInput: input }) =>
        recommendedProducts(input.category, input.page, input.itemsAmountPerRequest),
      getMarketplaceCrossSellRecommendations: (_, { getMarketplaceCrossSellRecommendationsInput: input }) =>
        goesWith(input.productId, input.page, input.size),
      getMarketplaceCrossSellRecommendationsByAlly: (_, args) => {
        const { productId, allySlug, page, size } = args.getMarketplaceCrossSellRecommendationsByAllyInput
        return goesWith(productId, page, size, allySlug ?? productOf(productId)?.store)
      },
      getMarketplaceClientStoreRecommendations: (_, { getMarketplaceClientStoreRecommendationsInput: input }) => {
        const known = categories.find(({ id, name }) => input.category === id || input.category === name)
        return storePage(
          stores.filter((store) => !known || store.categories.includes(known.name)),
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
    Mutation: {
      saveFavoriteProduct: (_, { saveFavoriteProductInput: { productId } }, context) => {
        favoritesOf(productId, context).add(productId)
        return true
      },
      removeFavoriteProduct: (_, { removeFavoriteProductInput: { productId } }, context) => {
        favoritesOf(productId, context).delete(productId)
        return true
      },
      createProductIssueReport: (_, { input }, { person }) => reportIssue(input, person),
      createShoppingIntent: (_, { createShoppingIntentInput: { allySlug } }) => {
        if (!stores.some(({ slug }) => slug === allySlug)) throw notFound(`There is no merchant "${allySlug}"`)
        return { success: true }
      },
      createMarketplaceShoppingIntent: (_, { createMarketplaceShoppingIntentInput: { productId } }) => {
        if (!productOf(productId)) throw notFound('There is no such product')
        return { success: true }
      },
    },
    Client: {
      favoriteProducts: (person: Person, { getFavoriteProductsInput: { page, size } }, { stateOf }) => {
        const marked = [...stateOf(marketplaceState, person).favorites].reverse().flatMap((id) => productOf(id) ?? [])
        return { totalProducts: marked.length, products: pageOf(marked, page ?? 0, size ?? 20).items }
      },
    },
    FavoriteProduct: favoriteFields,
    Store: storeFields,
    Product: productFields,
    ProductDetail: detailFields,
  },
} satisfies Domain

function favoritesOf(productId: string, { person, stateOf }: Context) {
  if (!productOf(productId)) throw notFound('There is no such product')
  return stateOf(marketplaceState, person).favorites
}

const namesIn = (level: Category[]): string[] =>
  level.flatMap(({ name, subCategories }) => [name, ...namesIn(subCategories)])
const categoryNames = [...new Set(namesIn(categories))]

function suggestions(names: string[], term: string, size?: number) {
  const found = names.filter((name) => term.trim() && matches(name, term))
  return { hits: found.slice(0, size ?? 5).map((name) => ({ term: name.toLowerCase() })) }
}

function storePage(found: Store[], page?: number, size?: number) {
  const { items, pagination } = pageOf(found, page ?? 0, size ?? 5)
  return { stores: items, pagination }
}
