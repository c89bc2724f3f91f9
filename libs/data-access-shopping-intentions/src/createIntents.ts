import { request, useApolloClient } from '@kuvo/data-access-graphql'
import type { CreateMarketplaceShoppingIntentInput, CreateShoppingIntentInput } from '@kuvo/shared-bff-util-documents'
import { ShoppingIntentModuleGql } from './ShoppingIntentModuleGql'

// Both give the whole result, also when it says that nothing was recorded; only errors throw.

export function useCreateStoreShoppingIntent() {
  const gqlClient = useApolloClient()
  const createShoppingIntent = async (createShoppingIntentInput: CreateShoppingIntentInput) => ({
    data: await request(gqlClient, ShoppingIntentModuleGql.CREATE_SHOPPING_INTENT, {
      variables: { createShoppingIntentInput },
      failure: 'Error creating merchant shopping intent.',
    }),
  })
  return { createShoppingIntent }
}

export function useCreateProductShoppingIntent() {
  const gqlClient = useApolloClient()
  const createProductShoppingIntent = async (
    createMarketplaceShoppingIntentInput: CreateMarketplaceShoppingIntentInput,
  ) => ({
    data: await request(gqlClient, ShoppingIntentModuleGql.CREATE_MARKETPLACE_SHOPPING_INTENT, {
      variables: { createMarketplaceShoppingIntentInput },
      failure: 'Error creating marketplace shopping intent',
    }),
  })
  return { createProductShoppingIntent }
}
