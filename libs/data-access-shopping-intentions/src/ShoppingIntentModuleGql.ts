import { gql } from '@kuvo/shared-bff-util-documents'

export const ShoppingIntentModuleGql = {
  CREATE_SHOPPING_INTENT: gql(`
    mutation CreateShoppingIntent($createShoppingIntentInput: CreateShoppingIntentInput!) {
      createShoppingIntent(createShoppingIntentInput: $createShoppingIntentInput) {
        success
      }
    }
  `),
  CREATE_MARKETPLACE_SHOPPING_INTENT: gql(`
    mutation CreateMarketplaceShoppingIntent(
      $createMarketplaceShoppingIntentInput: CreateMarketplaceShoppingIntentInput!
    ) {
      createMarketplaceShoppingIntent(createMarketplaceShoppingIntentInput: $createMarketplaceShoppingIntentInput) {
        success
      }
    }
  `),
}
