import { type GqlClient, getGraphQLErrors } from '@kuvo/data-access-graphql'
import { type GetRecommendationSectionsInput, gql } from '@kuvo/shared-bff-util-documents'

const GET_RECOMMENDATION_SECTIONS = gql(`
  query GetRecommendationSections($input: GetRecommendationSectionsInput!) {
    getRecommendationSections(input: $input) {
      sections {
        ...RecommendationSectionsFields
      }
    }
  }
`)

type Request = { gqlClient: GqlClient; input: GetRecommendationSectionsInput }

/** Recommendations for any page but the landing page. */
export async function getRecommendationSections({ gqlClient, input }: Request) {
  const answer = await gqlClient.query({
    query: GET_RECOMMENDATION_SECTIONS,
    variables: { input },
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  })
  const [error] = getGraphQLErrors(answer)
  if (error) throw new Error(error.message)
  return answer.data?.getRecommendationSections
}
