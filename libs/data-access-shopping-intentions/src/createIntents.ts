import { GraphQLException, type GraphQLOutcome, useApolloClient } from '@kuvo/data-access-graphql'
import type { CreateMarketplaceShoppingIntentInput, CreateShoppingIntentInput } from '@kuvo/shared-bff-util-documents'
import { ShoppingIntentModuleGql } from './ShoppingIntentModuleGql'

/** The whole result, also when it says that nothing was recorded; only errors throw. */
async function accepted<Result extends GraphQLOutcome>(answer: Promise<Result>, failure: string) {
  const result = await answer
  if (result.error) throw new GraphQLException(failure, { result })
  return result
}

export function useCreateStoreShoppingIntent() {
  const gqlClient = useApolloClient()
  const createShoppingIntent = (createShoppingIntentInput: CreateShoppingIntentInput) => {
    const mutation = ShoppingIntentModuleGql.CREATE_SHOPPING_INTENT
    const answer = gqlClient.mutate({ mutation, variables: { createShoppingIntentInput }, errorPolicy: 'all' })
    return accepted(answer, 'Error creating merchant shopping intent.')
  }
  return { createShoppingIntent }
}

export function useCreateProductShoppingIntent() {
  const gqlClient = useApolloClient()
  const createProductShoppingIntent = (createMarketplaceShoppingIntentInput: CreateMarketplaceShoppingIntentInput) => {
    const mutation = ShoppingIntentModuleGql.CREATE_MARKETPLACE_SHOPPING_INTENT
    const variables = { createMarketplaceShoppingIntentInput }
    const answer = gqlClient.mutate({ mutation, variables, errorPolicy: 'all' })
    return accepted(answer, 'Error creating marketplace shopping intent')
  }
  return { createProductShoppingIntent }
}
