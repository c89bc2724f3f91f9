import { createGqlClientInstance, GqlClientProvider } from '@kuvo/data-access-graphql'
import { checkRequests } from '@kuvo/open-shop'
import { Envs } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import { getChallenges, getEarliestExpiringBenefit, getIncentives } from './benefits'
import * as home from './home'
import * as recommendations from './recommendations'

const server = fakeServer()
const session = { sessionId: 's', anonymousId: 'a' }
const S = { 'x-client-oms-session': 's', 'x-client-oms-anonymous': 'a' }
const input = { screenName: 'x', id: '1', sections: [] }
const product = { id: '1' }
const failing = (message: string) => new Error(message)
const general = failing('GraphQL Error(s): Caído')

checkRequests(server, {
  getChallenges: {
    run: (gqlClient) => getChallenges({ gqlClient }),
    operation: 'GetClientChallenges',
    data: { getClientChallenges: { challenges: [] } },
    result: [],
    refused: general,
    isPartialFine: true,
  },
  getEarliestExpiringBenefit: {
    run: (gqlClient) => getEarliestExpiringBenefit({ gqlClient }),
    operation: 'getEarliestExpiringBenefit',
    variables: { getClientBenefitsInput: { includeChallengeBenefits: false } },
    data: { getEarliestExpiringBenefit: { hasErrors: false, data: product } },
    result: product,
    refused: failing('Caído'),
    isPartialFine: false,
  },
  getLendingIncentives: {
    run: (gqlClient) => getIncentives({ gqlClient, availableCupo: 5 }),
    operation: 'getClientInfo',
    variables: { lendingIncentivesInput: { availableCupo: 5 } },
    data: { getClient: { id: '1', lendingIncentives: [product] } },
    result: { lendingIncentives: [product] },
    refused: general,
    isPartialFine: true,
  },
  getMarketplaceHomeLayout: {
    run: (gqlClient) => home.getMarketplaceHomeLayout({ gqlClient }),
    operation: 'getComprarTabLayout',
    variables: {},
    data: { getComprarTabLayout: product },
    result: product,
    refused: failing('Caído'),
    isPartialFine: false,
  },
  getLandingPageLayout: {
    run: (gqlClient) => home.getLandingPageLayout({ gqlClient, input }),
    operation: 'GetLandingPageLayout',
    variables: { input },
    data: { getLandingPageLayout: product },
    result: product,
    refused: failing('Caído'),
    isPartialFine: false,
  },
  getRecommendationSections: {
    run: (gqlClient) => home.getRecommendationSections({ gqlClient, input }),
    operation: 'GetRecommendationSections',
    variables: { input },
    data: { getRecommendationSections: product },
    result: product,
    refused: failing('Caído'),
    isPartialFine: false,
  },
  getLandingPageRecommendationSections: {
    run: (gqlClient) => home.getLandingPageRecommendationSections({ gqlClient, input }),
    operation: 'GetLandingPageRecommendationSections',
    variables: { input },
    data: { getLandingPageRecommendations: product },
    result: product,
    refused: failing('Caído'),
    isPartialFine: false,
  },
  getMarketplaceCrossSellRecommendations: {
    run: (gqlClient) => recommendations.getCrossSellRecommendations({ gqlClient, productId: '1', session }),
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
    run: (gqlClient) => recommendations.getProductRecommendations({ gqlClient, category: 'x', page: 2 }),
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
    run: (gqlClient) => recommendations.getStoreRecommendations({ gqlClient, category: 'x' }),
    operation: 'GetMarketplaceClientStoreRecommendations',
    variables: { getMarketplaceClientStoreRecommendationsInput: { page: 0, category: 'x', itemsAmountPerRequest: 5 } },
    data: { getMarketplaceClientStoreRecommendations: { stores: [product] } },
    result: { nextPage: 1, stores: [product] },
    refused: general,
    isPartialFine: true,
  },
  getMarketplaceStoreRecommendations: {
    run: (gqlClient) => recommendations.getSuggestionsForYouStores({ gqlClient, rowNumber: 3 }),
    operation: 'GetMarketplaceStoreRecommendations',
    variables: { getMarketplaceStoreRecommendationsInput: { row: 3, page: 0, size: 5 } },
    data: { getMarketplaceStoreRecommendations: { stores: [product] } },
    result: { nextPage: 1, stores: [product] },
    refused: general,
    isPartialFine: true,
  },
})

const gqlClient = createGqlClientInstance({ provider: GqlClientProvider.STANDARD, serverUri: Envs.BFF_GQL_URI })

test('what can’t be asked isn’t', async () => {
  const page = null as unknown as number
  await expect(recommendations.getProductRecommendations({ gqlClient, page })).rejects.toEqual(
    failing('GraphQL Error(s): Page is required'),
  )
  expect(server.requests).toEqual([])
})

test('a benefit that came with errors of its own is none', async () => {
  server.graphql('getEarliestExpiringBenefit', { getEarliestExpiringBenefit: { hasErrors: true, data: null } })
  await expect(getEarliestExpiringBenefit({ gqlClient })).rejects.toThrow('Error in fetching Benefit')
})
