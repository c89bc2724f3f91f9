import { type GqlClient, type GraphQLOutcome, getGraphQLErrors } from '@kuvo/data-access-graphql'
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

const policies = { fetchPolicy: 'no-cache', errorPolicy: 'all' } as const

export async function getLandingPageRecommendationSections({ gqlClient, input }: Request) {
  const query = GET_LANDING_PAGE_RECOMMENDATION_SECTIONS
  return dataOf(await gqlClient.query({ query, variables: { input }, ...policies }))?.getLandingPageRecommendations
}

/** Recommendations for any page but the landing page. */
export async function getRecommendationSections({ gqlClient, input }: Request) {
  const query = GET_RECOMMENDATION_SECTIONS
  return dataOf(await gqlClient.query({ query, variables: { input }, ...policies }))?.getRecommendationSections
}

/** Fails with the server's own message, also when a part of the data came along. */
function dataOf<Data>(answer: GraphQLOutcome<Data>) {
  const [error] = getGraphQLErrors(answer)
  if (error) throw new Error(error.message)
  return answer.data
}
