import { type GqlClient, request } from '@kuvo/data-access-graphql'
import { type GetRecommendationSectionsInput, gql } from '@kuvo/shared-bff-util-documents'

export const GET_LANDING_PAGE_RECOMMENDATION_SECTIONS = gql(`
  query GetLandingPageRecommendationSections($input: GetRecommendationSectionsInput!) {
    getLandingPageRecommendations: getRecommendationSections(input: $input) {
      sections {
        ...RecommendationSectionsFields
      }
    }
  }
`)

export const GET_RECOMMENDATION_SECTIONS = gql(`
  query GetRecommendationSections($input: GetRecommendationSectionsInput!) {
    getRecommendationSections(input: $input) {
      sections {
        ...RecommendationSectionsFields
      }
    }
  }
`)

type Request = { gqlClient: GqlClient; input: GetRecommendationSectionsInput }

/** Fails with the server's own message, also when a part of the data came along. */
const failure = (said: string) => said || 'Error fetching recommendations'

export async function getLandingPageRecommendationSections({ gqlClient, input }: Request) {
  const options = { variables: { input }, failure }
  const answer = await request(gqlClient, GET_LANDING_PAGE_RECOMMENDATION_SECTIONS, options)
  return answer.getLandingPageRecommendations
}

/** Recommendations for any page but the landing page. */
export const getRecommendationSections = async ({ gqlClient, input }: Request) =>
  (await request(gqlClient, GET_RECOMMENDATION_SECTIONS, { variables: { input }, failure })).getRecommendationSections
