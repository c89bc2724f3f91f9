/*
 * Checks the service adapters against a fake server, mostly from one table. Each row says how to
 * call an adapter, what the server answers and what should come of it, and four tests run over all
 * the rows: a good answer, a refusal, an error beside the data, and a lost connection. A new
 * GraphQL adapter is thus covered by adding a row. Separate tests at the end take what doesn't fit
 * the table: calls stopped before any request, a benefit with errors of its own, and the account
 * services, which speak REST.
 */
import { createGqlClientInstance, type GqlClient, GqlClientProvider } from '@kuvo/data-access-graphql'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { Envs } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import { getClientAccountData, patchClientAccount, postEmailValidation } from './adapters/accounts'
import { getChallenges, getEarliestExpiringBenefit, getIncentives } from './adapters/benefits'
import * as carts from './adapters/carts'
import { getFilters, getMarketplaceFilterSections, getMarketplaceQuickFilter } from './adapters/filters'
import * as home from './adapters/home'
import { createProductIssueReport, removeSearchProductFavorite, saveSearchProductFavorite } from './adapters/products'
import * as recommendations from './adapters/recommendations'
import * as search from './adapters/search'

/**
 * The first table test reads the first request on the list and a later one expects the list to be
 * empty, so both count on requests not carrying over between tests.
 */
const server = fakeServer()
/**
 * A spy without a replacement still calls the real method, so reports are counted here without
 * being held back.
 */
const report = jest.spyOn(AppSessionMonitor, 'captureException')

/**
 * Filled before each test. The table below is built earlier, while this is still undefined, which
 * is why its rows read it only inside functions.
 */
let gqlClient: GqlClient
beforeEach(() => {
  // Without this, reports from earlier tests would add up and break the check for exactly one.
  report.mockClear()
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  gqlClient = createGqlClientInstance({ provider: GqlClientProvider.STANDARD, serverUri: Envs.BFF_GQL_URI })
})

const session = { sessionId: 's', anonymousId: 'a' }
/**
 * The headers that session should turn into: sessionId 's' and anonymousId 'a', each under its own
 * name.
 */
const S = { 'x-client-oms-session': 's', 'x-client-oms-anonymous': 'a' }
/**
 * The header in which authOMSToken should arrive.
 */
const T = { 'x-oms-kuvo-token': 't' }
const authOMSToken = 't'
/**
 * Shared by the landing page and recommendation section rows, so it holds fields for both kinds of
 * input.
 */
const input = { screenName: 'x', id: '1', sections: [] }
const cartData = { sku: '1', quantity: 1 }
const product = { id: '1' }
const issue = { issueType: 'SELLER' as const, sellerDescription: 'No llegó', otherDescription: 'Borrado' }
/**
 * The type name is the one that the CheckoutCartFields fragment is written on.
 */
const cart = {
  __typename: 'Cart',
  checkoutDetails: { countItems: 1, hasInsufficientStockItems: false },
  itemsBySeller: [],
}
/**
 * What the three calls that add to a cart resolve to when refused: they don't throw, they say
 * success: false.
 */
const noCart = { success: false, cartData: { totalItems: 0 } }

type Answer = Record<string, unknown>
/**
 * One row of the table. Some fields may be left out, and what that means differs: without log the
 * row's key becomes the expected line, without variables nothing is checked, and without headers
 * none of the shop's may be sent.
 */
interface Member {
  /** Its line in the remote log. */
  log?: string
  /**
   * A function, so that each test makes its own call with its own client.
   */
  run: () => Promise<unknown>
  /**
   * The name within the GraphQL document, which the fake server answers to. It may differ from the
   * adapter's name and in its first letter, as in GetClientChallenges and
   * getEarliestExpiringBenefit.
   */
  operation: string
  variables?: object
  /**
   * Only the shop's own headers are compared, so others on the request needn't be listed.
   */
  headers?: object
  /** What the server says, and what comes of it. */
  data: Answer
  /**
   * The adapter's return value, which is often unwrapped or reshaped from data.
   */
  result: unknown
  /** Of an answer that holds only errors: a failure's message, or what stands in for it. */
  refused: unknown
  /** Data with an error beside it counts as data. */
  isPartialFine: boolean
}

/**
 * Jest compares errors by message and not by stack, so an error made here can stand for one thrown
 * in an adapter.
 */
const failing = (message: string) => new Error(message)
/**
 * The wording of dataOf for an answer with no data: its prefix and then the server's message. Rows
 * that expect the bare message instead belong to adapters that pass the server's error on.
 */
const general = failing('GraphQL Error(s): Caído')

/**
 * The keys name the tests and, unless log says otherwise, the line in the remote log. They aren't
 * always the function's name: omsSessionPing runs postOmsSessionPing, and getLendingIncentives
 * runs getIncentives.
 */
const members: Record<string, Member> = {
  addCheckoutCartItem: {
    log: '',
    // The idempotency key must travel as a header and stay out of the variables.
    run: () => carts.addCheckoutCartItem({ gqlClient, input: { itemId: '1', quantity: 2 }, idempotencyKey: 'k' }),
    operation: 'AddItemToCartV2',
    variables: { addItemToCartInputV2: { itemId: '1', quantity: 2 } },
    headers: { 'x-kuvo-idempotency-key': 'k' },
    data: { addItemToCartV2: { cart } },
    result: { success: true, cartData: { cart } },
    refused: noCart,
    isPartialFine: true,
  },
  addProductToClientCart: {
    run: () => carts.addProductToClientCart({ gqlClient, cartData, authOMSToken }),
    operation: 'AddProductToClientCart',
    variables: { input: cartData },
    headers: T,
    data: { addProductToClientCart: { cartId: 'c', totalItems: 1 } },
    result: { success: true, cartData: { cartId: 'c', totalItems: 1 } },
    refused: noCart,
    isPartialFine: true,
  },
  addProductToGuestCart: {
    // The guest call takes no token, and with no headers in the row the test fails if one is sent.
    run: () => carts.addProductToGuestCart({ gqlClient, cartData }),
    operation: 'AddProductToGuestCart',
    variables: { input: cartData },
    data: { addProductToGuestCart: { cartId: 'c', totalItems: 1 } },
    result: { success: true, cartData: { cartId: 'c', totalItems: 1 } },
    refused: noCart,
    isPartialFine: true,
  },
  createGuestCart: {
    run: () => carts.createGuestCart({ gqlClient }),
    operation: 'CreateGuestCart',
    data: { createGuestCart: { totalItems: 0, cartId: 'c' } },
    result: { totalItems: 0, cartId: 'c' },
    refused: { totalItems: 0, cartId: '' },
    isPartialFine: true,
  },
  getClientCart: {
    run: () => carts.getClientCart({ gqlClient, authOMSToken }),
    operation: 'GetClientCart',
    headers: T,
    data: { getClientCart: { totalItems: 1, cartId: 'c', items: [] } },
    result: { totalItems: 1, cartId: 'c', items: [] },
    refused: { totalItems: 0, cartId: '', items: [] },
    isPartialFine: true,
  },
  getGuestCart: {
    // The cart's id is itself the value of getGuestCartInput, not a field in an object. The same
    // holds for updateShoppingCart.
    run: () => carts.getGuestCart({ gqlClient, cartId: 'c' }),
    operation: 'GetGuestCart',
    variables: { getGuestCartInput: 'c' },
    data: { getGuestCart: { totalItems: 1, items: [] } },
    result: { totalItems: 1, items: [] },
    refused: { totalItems: 0, items: [] },
    isPartialFine: true,
  },
  omsSessionPing: {
    // Here the session is passed as two separate values, yet it has to arrive under the same
    // headers as the session object elsewhere, next to the token.
    run: () => carts.postOmsSessionPing({ gqlClient, authOMSToken, omsSession: 's', omsAnonymous: 'a' }),
    operation: 'OmsSessionPing',
    headers: { ...T, ...S },
    data: { omsSessionPing: { success: false } },
    result: { success: false },
    refused: { success: false },
    isPartialFine: true,
  },
  updateShoppingCart: {
    run: () => carts.updateShoppingCart({ gqlClient, cartId: 'c', authOMSToken }),
    operation: 'UpdateShoppingCart',
    variables: { updateShoppingCartInput: 'c' },
    headers: T,
    data: { updateShoppingCart: { success: true } },
    result: { success: true },
    refused: { success: false },
    isPartialFine: true,
  },
  vtexLogin: {
    run: () => carts.vtexLogin({ gqlClient }),
    operation: 'VtexLogin',
    data: { vtexLogin: { authOmsToken: 't', status: 'SUCCESS' } },
    result: { authOmsToken: 't', status: 'SUCCESS' },
    refused: { authOmsToken: '', status: '' },
    isPartialFine: true,
  },
  getChallenges: {
    // The adapter hands back the list itself, without the object around it.
    run: () => getChallenges({ gqlClient }),
    operation: 'GetClientChallenges',
    data: { getClientChallenges: { challenges: [] } },
    result: [],
    refused: general,
    isPartialFine: true,
  },
  getEarliestExpiringBenefit: {
    // Called with nothing but the client, so the false in the variables is the adapter's own
    // default. The result is the inner data, with hasErrors taken off.
    run: () => getEarliestExpiringBenefit({ gqlClient }),
    operation: 'getEarliestExpiringBenefit',
    variables: { getClientBenefitsInput: { includeChallengeBenefits: false } },
    data: { getEarliestExpiringBenefit: { hasErrors: false, data: product } },
    result: product,
    refused: failing('Caído'),
    isPartialFine: false,
  },
  getLendingIncentives: {
    // Only the incentives are kept; the client's id, though answered, is left out of the result.
    run: () => getIncentives({ gqlClient, availableCupo: 5 }),
    operation: 'getClientInfo',
    variables: { lendingIncentivesInput: { availableCupo: 5 } },
    data: { getClient: { id: '1', lendingIncentives: [product] } },
    result: { lendingIncentives: [product] },
    refused: general,
    isPartialFine: true,
  },
  getFilters: {
    // A refusal gives empty filters in place of an error, so the caller still gets a usable shape.
    run: () => getFilters({ gqlClient, filters: [], source: 'ALL', term: '' }),
    operation: 'GetMarketplaceFilters',
    variables: { getMarketplaceFiltersInput: { filters: [], source: 'ALL', term: '' } },
    data: { getMarketplaceFilters: { categories: [product], priceRange: null, filters: [] } },
    result: { categories: [product], priceRange: null, filters: [] },
    refused: { categories: [], priceRange: {}, filters: [] },
    isPartialFine: true,
  },
  getMarketplaceQuickFilter: {
    // Here the adapter's own message is expected, although the server sent one. The filter
    // sections behave alike.
    run: () => getMarketplaceQuickFilter({ gqlClient, input: { term: 'a' } }),
    operation: 'GetMarketplaceQuickFilter',
    variables: { globalFiltersInput: { term: 'a' } },
    data: { getMarketplaceQuickFilter: product },
    result: product,
    refused: failing('Error fetching Quick Filter - getMarketplaceQuickFilter'),
    isPartialFine: false,
  },
  getMarketplaceFilterSections: {
    run: () => getMarketplaceFilterSections({ gqlClient, input: { term: 'a' } }),
    operation: 'GetMarketplaceFilterSections',
    variables: { getMarketplaceFiltersInput: { term: 'a' } },
    data: { getMarketplaceFilterSections: product },
    result: product,
    refused: failing('Error fetching Filter Sections - getMarketplaceFilterSections'),
    isPartialFine: false,
  },
  getMarketplaceHomeLayout: {
    // No input is passed, and the undefined key is gone once the request is JSON, hence the empty
    // variables.
    run: () => home.getMarketplaceHomeLayout({ gqlClient }),
    operation: 'getComprarTabLayout',
    variables: {},
    data: { getComprarTabLayout: product },
    result: product,
    refused: failing('Caído'),
    isPartialFine: false,
  },
  getLandingPageLayout: {
    // This query isn't sent as strict, yet partial data is still refused, because flawless throws
    // on any error beside it.
    run: () => home.getLandingPageLayout({ gqlClient, input }),
    operation: 'GetLandingPageLayout',
    variables: { input },
    data: { getLandingPageLayout: product },
    result: product,
    refused: failing('Caído'),
    isPartialFine: false,
  },
  getRecommendationSections: {
    run: () => home.getRecommendationSections({ gqlClient, input }),
    operation: 'GetRecommendationSections',
    variables: { input },
    data: { getRecommendationSections: product },
    result: product,
    refused: failing('Caído'),
    isPartialFine: false,
  },
  getLandingPageRecommendationSections: {
    // The answer's field is getLandingPageRecommendations, shorter than the operation's name.
    run: () => home.getLandingPageRecommendationSections({ gqlClient, input }),
    operation: 'GetLandingPageRecommendationSections',
    variables: { input },
    data: { getLandingPageRecommendations: product },
    result: product,
    refused: failing('Caído'),
    isPartialFine: false,
  },
  getMarketplaceCrossSellRecommendations: {
    // Page 0 and size 5 are defaults, as the call gives neither. One product came, so nextPage is
    // 0 + 1 = 1.
    run: () => recommendations.getCrossSellRecommendations({ gqlClient, productId: '1', session }),
    operation: 'GetMarketplaceCrossSellRecommendations',
    variables: { getMarketplaceCrossSellRecommendationsInput: { page: 0, size: 5, productId: '1' } },
    headers: S,
    data: { getMarketplaceCrossSellRecommendations: { category: 'Hogar', products: [product] } },
    result: { nextPage: 1, category: 'Hogar', products: [product] },
    refused: general,
    isPartialFine: true,
  },
  getProductRecommendations: {
    log: '',
    // An empty list ends the paging: page 2 was asked for, no products came, and nextPage is null
    // instead of 3.
    run: () => recommendations.getProductRecommendations({ gqlClient, category: 'x', page: 2 }),
    operation: 'GetMarketplaceClientProductRecommendations',
    variables: {
      getMarketplaceClientProductRecommendationsInput: { page: 2, category: 'x', itemsAmountPerRequest: 5 },
    },
    data: { getMarketplaceClientProductRecommendations: { products: [] } },
    result: { nextPage: null, products: [] },
    refused: general,
    isPartialFine: true,
  },
  getStoreRecommendations: {
    log: '',
    run: () => recommendations.getStoreRecommendations({ gqlClient, category: 'x' }),
    operation: 'GetMarketplaceClientStoreRecommendations',
    variables: { getMarketplaceClientStoreRecommendationsInput: { page: 0, category: 'x', itemsAmountPerRequest: 5 } },
    data: { getMarketplaceClientStoreRecommendations: { stores: [product] } },
    result: { nextPage: 1, stores: [product] },
    refused: general,
    isPartialFine: true,
  },
  getMarketplaceStoreRecommendations: {
    // The call's rowNumber goes out as row.
    run: () => recommendations.getSuggestionsForYouStores({ gqlClient, rowNumber: 3 }),
    operation: 'GetMarketplaceStoreRecommendations',
    variables: { getMarketplaceStoreRecommendationsInput: { row: 3, page: 0, size: 5 } },
    data: { getMarketplaceStoreRecommendations: { stores: [product] } },
    result: { nextPage: 1, stores: [product] },
    refused: general,
    isPartialFine: true,
  },
  getSearchProducts: {
    // A first search has no cursor: null is sent along with useCursor, and no nextPage is worked
    // out.
    run: () => search.getSearchProducts({ gqlClient, term: 'a', session }),
    operation: 'SearchProducts',
    variables: { searchProductsInput: { cursor: null, size: 20, term: 'a', useCursor: true } },
    headers: S,
    data: { searchProducts: { hits: [product], pagination: product, searchContext: [] } },
    result: { hits: [product], pagination: product, searchContext: [] },
    refused: general,
    isPartialFine: true,
  },
  getSearchStores: {
    // Stores are paged by number, not by cursor: page 2 with a hit gives nextPage 3.
    run: () => search.getSearchStores({ gqlClient, page: 2 }),
    operation: 'SearchStoresV2',
    variables: { searchStoresV2Input: { page: 2, size: 20 } },
    data: { searchStoresV2: { hits: [product] } },
    result: { nextPage: 3, hits: [product] },
    refused: general,
    isPartialFine: true,
  },
  getProductDetail: {
    // The answer's product is renamed productDetail; position and termUsed are passed on with the
    // id.
    run: () => search.getProductDetail({ gqlClient, productId: '1', termUsed: 'a', position: 4, session }),
    operation: 'GetProductDetails',
    variables: { getProductDetailsInput: { productId: '1', termUsed: 'a', position: 4 } },
    headers: S,
    data: { getProductDetails: { product } },
    result: { productDetail: product },
    refused: general,
    isPartialFine: true,
  },
  getProductCategories: {
    run: () => search.getProductCategories({ gqlClient, untilLevel: 1 }),
    operation: 'GetProductCategoriesTree',
    variables: { getProductCategoriesTreeInput: { untilLevel: 1 } },
    data: { getProductCategoriesTree: { categories: [{ id: '1', name: 'Hogar' }] } },
    result: { productCategories: [{ id: '1', name: 'Hogar' }] },
    refused: { productCategories: [] },
    isPartialFine: true,
  },
  getProductSuggestions: {
    // Hits come back under a name of their own. Suggestions and trends turn a refusal into an
    // empty list, so a failure there shows as nothing to suggest.
    run: () => search.getProductSuggestions({ gqlClient, term: 'a' }),
    operation: 'GetAutocompleteSuggestion',
    variables: { getAutocompleteSuggestionInput: { term: 'a' } },
    data: { getAutocompleteSuggestion: { hits: [{ term: 'ab' }] } },
    result: { productSuggestions: [{ term: 'ab' }] },
    refused: { productSuggestions: [] },
    isPartialFine: true,
  },
  getStoreSuggestions: {
    run: () => search.getStoreSuggestions({ gqlClient, term: 'a' }),
    operation: 'getStoreAutocompleteSuggestion',
    variables: { getStoreAutocompleteSuggestionInput: { term: 'a' } },
    data: { getStoreAutocompleteSuggestion: { hits: [{ term: 'ab' }] } },
    result: { storeSuggestions: [{ term: 'ab' }] },
    refused: { storeSuggestions: [] },
    isPartialFine: true,
  },
  getSearchTrends: {
    run: () => search.getSearchTrends({ gqlClient, size: 3 }),
    operation: 'GetTopSearchedTerms',
    variables: { getTopSearchedTermsInput: { size: 3 } },
    data: { getTopSearchedTerms: { hits: [{ term: 'ab' }] } },
    result: { searchTrends: [{ term: 'ab' }] },
    refused: { searchTrends: [] },
    isPartialFine: true,
  },
  saveSearchProductFavorite: {
    // The server's true isn't passed on: success resolves to undefined, and only a rejection tells
    // of a failure.
    run: () => saveSearchProductFavorite({ gqlClient, productId: '1' }),
    operation: 'saveFavoriteProduct',
    variables: { saveFavoriteProductInput: { productId: '1' } },
    data: { saveFavoriteProduct: true },
    result: undefined,
    refused: failing('Caído'),
    isPartialFine: false,
  },
  removeSearchProductFavorite: {
    run: () => removeSearchProductFavorite({ gqlClient, productId: '1' }),
    operation: 'removeFavoriteProduct',
    variables: { removeFavoriteProductInput: { productId: '1' } },
    data: { removeFavoriteProduct: true },
    result: undefined,
    refused: failing('Caído'),
    isPartialFine: false,
  },
  createProductIssueReport: {
    log: '',
    // A refusal must carry the message given to handleGraphQLErrors, not the server's. An error
    // beside good data counts as a refusal too, although the mutation isn't strict.
    run: () => createProductIssueReport({ gqlClient, data: issue, productId: '1', allySlug: 'casa' }),
    operation: 'CreateProductIssueReport',
    // What was filled in for another kind of problem isn't sent.
    variables: { input: { issueType: 'SELLER', productId: '1', allySlug: 'casa', description: 'No llegó' } },
    data: { createProductIssueReport: { success: true, description: 'Listo' } },
    result: { success: true, description: 'Listo' },
    refused: failing('Error submitting product issue report'),
    isPartialFine: false,
  },
}

/**
 * Pairs of key and row: test.each puts the key into the test's title and passes both to the
 * function.
 */
const all = Object.entries(members)
// biome-ignore lint/suspicious/noExplicitAny: whatever it is, the table says what it should be
const outcomeOf = (run: Member['run']): Promise<any> => run().catch((error) => error)
/**
 * The only error the server gives in these tests. Its message is what the refused column repeats,
 * bare or behind a prefix.
 */
const errors = [{ message: 'Caído' }]

// Also proves that a good answer isn't reported as a failure.
test.each(all)('%s asks for what it should and gives what came', async (_, member) => {
  server.graphql(member.operation, member.data)
  expect(await member.run()).toEqual(member.result)
  const [request] = server.requests
  if (member.variables) expect(request?.variables).toEqual(member.variables)
  // Keeps only the headers meant for the shop. Those that the client adds by itself would
  // otherwise break the exact comparison.
  const shop = Object.entries(request?.headers ?? {}).filter(([name]) =>
    /^x-(oms|client-oms|kuvo-idempotency)/.test(name),
  )
  // A row without headers compares with an empty object, so a token or session sent by mistake
  // fails the test.
  expect(Object.fromEntries(shop)).toEqual(member.headers ?? {})
  expect(report).not.toHaveBeenCalled()
})

test.each(all)('%s refused', async (_, { operation, run, refused }) => {
  server.graphql(operation, { errors, data: null })
  expect(await outcomeOf(run)).toEqual(refused)
})

// The same data as in the good case, now with an error beside it. Adapters that tolerate it must
// give the full result, the others exactly what they give when refused.
test.each(all)('%s answered with an error beside the data', async (_, { operation, run, data, ...member }) => {
  server.graphql(operation, { errors, data })
  expect(await outcomeOf(run)).toEqual(member.isPartialFine ? member.result : member.refused)
})

test.each(all)('%s without a connection is told once, where somebody looks', async (name, { operation, run, log }) => {
  server.graphql(operation, server.drop)
  const outcome = await outcomeOf(run)
  // Undefined is asked about first, since reading success from it would throw. An outcome without
  // a truthy success passes, so what this mainly catches is a lost connection passed off as a
  // success.
  expect(outcome === undefined || outcome instanceof Error || !outcome.success || outcome.cartId === '').toBe(true)
  // Exactly once: silence would hide the failure, and two reports would count it double.
  expect(report).toHaveBeenCalledTimes(1)
  // Log lines may still be on their way when the call has its outcome, so the logs are read only
  // after this.
  await server.settled()
  // Other lines are ignored; only those that begin like the adapters' own messages are compared.
  const lines = server.logs.map(({ description }) => description).filter((line) => line.startsWith('Error in'))
  expect(lines).toEqual(log === '' ? [] : [`Error in ${name}`])
})

// Both calls must fail on their arguments alone, before anything reaches the server.
test('what can’t be asked isn’t', async () => {
  // The types forbid null here, so it takes a cast to show that the adapter checks at run time
  // too.
  const page = null as unknown as number
  const noPage = failing('GraphQL Error(s): Page is required')
  expect(await outcomeOf(() => recommendations.getProductRecommendations({ gqlClient, page }))).toEqual(noPage)
  // The term is left out, while an empty filters list is allowed: the same list passes in the
  // table's getFilters row. In the message the list prints as nothing, because an empty array
  // turns into an empty string.
  expect(await outcomeOf(() => getFilters({ gqlClient, source: 'ALL', filters: [] }))).toEqual(
    failing(
      'Error in getMarketplaceFilters: undefined term, source or filters. (term: undefined, source: ALL, filters: )',
    ),
  )
  // The errors alone wouldn't prove this, as a request could have gone out before the failure.
  expect(server.requests).toEqual([])
})

// The answer has no GraphQL errors at all. Only the hasErrors flag inside the data tells of the
// failure, and it must lead to a rejection, not to an empty benefit.
test('a benefit that came with errors of its own is none', async () => {
  server.graphql('getEarliestExpiringBenefit', { getEarliestExpiringBenefit: { hasErrors: true, data: null } })
  await expect(getEarliestExpiringBenefit({ gqlClient })).rejects.toThrow('Error in fetching Benefit')
})

// These calls take no GraphQL client and are answered through the server's REST side.
test('the account at the shop: nothing when it fails, and an e-mail that can’t be checked passes', async () => {
  const account = '/client-account/v1/clients/ana/account'
  const active = { status: { value: 'ACTIVE' } }
  server.rest('GET', account, active)
  // Echoes the body over the stored account, so the result shows what was sent. With userId in the
  // body it would turn up there and fail the comparison below.
  server.rest('PATCH', account, ({ body }) => ({ ...active, ...body }))
  expect(await getClientAccountData({ clientId: 'ana' })).toEqual(active)
  expect(await patchClientAccount({ userId: 'ana', email: 'a@b.co' })).toEqual({ ...active, email: 'a@b.co' })
  // Replaces the answers given above for the same path, so this must come after the successful
  // calls.
  for (const method of ['GET', 'PATCH']) server.rest(method, account, () => server.status(500))
  server.rest('POST', '/client-status/clients/email-validations', () => server.status(500))
  expect(await getClientAccountData({ clientId: 'ana' })).toBeUndefined()
  expect(await patchClientAccount({ userId: 'ana', email: 'a@b.co' })).toBeUndefined()
  // When the check itself fails the address counts as valid and unused, so an outage doesn't stop
  // the user.
  expect(await postEmailValidation({ email: 'a@b.co' })).toEqual({ email: { isValid: true, isUsed: false } })
  // These failures are expected to stay out of the session monitor, unlike a lost connection in
  // the table.
  expect(report).not.toHaveBeenCalled()
})
