import type { TypedDocumentNode } from '@graphql-typed-document-node/core'
import type { GqlClient } from '@kuvo/data-access-graphql'
import { Logger } from '@kuvo/data-access-logger'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import type {
  RemoveFavoriteProductMutation,
  RemoveFavoriteProductMutationVariables,
  SaveFavoriteProductMutation,
  SaveFavoriteProductMutationVariables,
} from '@kuvo/shared-bff-util-documents'

export type AddDocument = TypedDocumentNode<SaveFavoriteProductMutation, SaveFavoriteProductMutationVariables>
export type RemoveDocument = TypedDocumentNode<RemoveFavoriteProductMutation, RemoveFavoriteProductMutationVariables>

type Request = { gqlClient: GqlClient; productId: string }

export const addProductFavorite = ({
  gqlClient,
  productId,
  queryGqlAddFavoriteMutation: mutation,
}: Request & { queryGqlAddFavoriteMutation: AddDocument }) =>
  reported('addProductFavorite', () =>
    gqlClient.mutate({ mutation, variables: { saveFavoriteProductInput: { productId } } }),
  )

export const removeProductFavorite = ({
  gqlClient,
  productId,
  queryGqlRemoveFavoriteMutation: mutation,
}: Request & { queryGqlRemoveFavoriteMutation: RemoveDocument }) =>
  reported('removeProductFavorite', () =>
    gqlClient.mutate({ mutation, variables: { removeFavoriteProductInput: { productId } } }),
  )

async function reported(operation: string, send: () => Promise<unknown>) {
  try {
    await send()
  } catch (error) {
    AppSessionMonitor.captureException(error)
    void Logger.loggerRequest({ response: error, description: `Error in ${operation}` })
    throw error
  }
}
