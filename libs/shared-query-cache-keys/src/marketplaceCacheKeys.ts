/*
 * Cache keys for the shop, all directly under one scope. What a result depends on goes into its
 * key, so another term, filter or user means another entry. The order of the arguments differs
 * from entry to entry and the compiler can't tell them apart, so check it at each call.
 */
import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

const all = (): KeyPart[] => [QUERY_KEY_SCOPES.MARKETPLACE]

// `filters` is the JSON text of the filter list, "[]" when there is none.
export const marketplaceCacheKeys = {
  all,
  cartIncentives: keys(all, 'cart-incentives'),
  earliestExpiringBenefit: keys(all, 'earliest-expiring-benefit'),
  suggestionCampaigns: keys(all, 'suggestion-campaigns'),
  marketplaceOffer: keys(all, 'marketplace-offer', { detail: (userId: KeyPart, role: KeyPart) => [userId, role] }),
  productDetail: keys(all, 'product-detail', { detail: (productId: KeyPart) => [productId] }),
  crossSell: keys(all, 'cross-sell', { detail: (productId: KeyPart, userId: KeyPart) => [productId, userId] }),
  homeLayout: keys(all, 'home-layout', { detail: (userId: KeyPart, screenName: KeyPart) => [userId, screenName] }),
  landingPageLayout: keys(all, 'landing-page-layout', {
    detail: (landingPageId: KeyPart, userId: KeyPart) => [landingPageId, userId],
  }),
  productCategories: keys(all, 'product-categories', {
    detail: (untilLevel: KeyPart, context: KeyPart) => [untilLevel, context],
  }),
  filterSections: keys(all, 'filter-sections', {
    // Filters before sort, while both searches below take sort before filters. The filter text is
    // compared as it is: the same filters listed in another order make another entry.
    detail: (term: KeyPart, filters: KeyPart, sort: KeyPart) => [term, filters, sort],
  }),
  quickFilters: keys(all, 'quick-filters', {
    detail: (term: KeyPart, filters: KeyPart, sort: KeyPart) => [term, filters, sort],
  }),
  shopFilters: keys(all, 'shop-filters', {
    // `source` stands between the term and the filters, and no sort is part of this key.
    detail: (term: KeyPart, source: KeyPart, filters: KeyPart, smartMode: KeyPart) => [
      term,
      source,
      filters,
      smartMode,
    ],
  }),
  searchProducts: keys(all, 'search-products', {
    // Begins with the user, so the same search by two users has two entries; `searchStores` has no
    // user in its key.
    detail: (userId: KeyPart, term: KeyPart, sort: KeyPart, filters: KeyPart) => [userId, term, sort, filters],
  }),
  searchStores: keys(all, 'search-stores', {
    detail: (term: KeyPart, sort: KeyPart, filters: KeyPart) => [term, sort, filters],
  }),
  searchTrends: keys(all, 'search-trends', { detail: (size: KeyPart) => [size] }),
  productSuggestions: keys(all, 'product-suggestions', { detail: (term: KeyPart) => [term] }),
  storeSuggestions: keys(all, 'store-suggestions', { detail: (term: KeyPart) => [term] }),
  productRecommendations: keys(all, 'product-recommendations', {
    // The position is part of the key, so the same category shown at two positions is held twice.
    detail: (userId: KeyPart, category: KeyPart, collectionPosition: KeyPart) => [userId, category, collectionPosition],
  }),
  storeRecommendations: keys(all, 'store-recommendations', {
    detail: (userId: KeyPart, category: KeyPart, collectionPosition: KeyPart) => [userId, category, collectionPosition],
  }),
  suggestionsForYouStores: keys(all, 'suggestions-for-you-stores', {
    // The row comes first and the user second, unlike in the recommendations above.
    detail: (rowNumber: KeyPart, userId: KeyPart) => [rowNumber, userId],
  }),
  shopBenefits: keys(all, 'shop-benefits', {
    // A change of either sum leads to a new entry, so benefits worked out for an earlier total
    // aren't shown for the present one.
    detail: (availableCupo: KeyPart, totalAmount: KeyPart, userId: KeyPart) => [availableCupo, totalAmount, userId],
  }),
  shopChallenges: keys(all, 'shop-challenges', { detail: (userId: KeyPart) => [userId] }),
}
