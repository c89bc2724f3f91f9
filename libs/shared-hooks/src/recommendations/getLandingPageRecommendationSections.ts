import { type GqlClient, getGraphQLErrors } from '@kuvo/data-access-graphql'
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

type Request = { gqlClient: GqlClient; input: GetRecommendationSectionsInput }

export async function getLandingPageRecommendationSections({ gqlClient, input }: Request) {
  const answer = await gqlClient.query({
    query: GET_LANDING_PAGE_RECOMMENDATION_SECTIONS,
    variables: { input },
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  })
  const [error] = getGraphQLErrors(answer)
  if (error) throw new Error(error.message)
  return answer.data?.getLandingPageRecommendations
}
