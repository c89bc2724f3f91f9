import type { TypedDocumentNode } from '@graphql-typed-document-node/core'
import { type GqlClient, request } from '@kuvo/data-access-graphql'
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
  reported('Error in addProductFavorite', (failure) =>
    request(gqlClient, mutation, { variables: { saveFavoriteProductInput: { productId } }, failure }),
  )

export const removeProductFavorite = ({
  gqlClient,
  productId,
  queryGqlRemoveFavoriteMutation: mutation,
}: Request & { queryGqlRemoveFavoriteMutation: RemoveDocument }) =>
  reported('Error in removeProductFavorite', (failure) =>
    request(gqlClient, mutation, { variables: { removeFavoriteProductInput: { productId } }, failure }),
  )

async function reported(description: string, send: (failure: string) => Promise<unknown>) {
  try {
    await send(description)
  } catch (error) {
    AppSessionMonitor.captureException(error)
    void Logger.loggerRequest({ response: error, description })
    throw error
  }
}
