import type { TypedDocumentNode } from '@graphql-typed-document-node/core'
import type { GqlClient, GraphQLOutcome } from '@kuvo/data-access-graphql'

type Headers = Record<string, string | undefined>

interface Options<Variables> {
  variables?: Variables
  headers?: Headers
  /** A document without it asks the server each time; the query cache above decides what is fresh. */
  mayBeCached?: boolean
  /** Any error in the answer rejects. Otherwise errors come beside whatever data there is. */
  isStrict?: boolean
}

type Answer<Data> = GraphQLOutcome<Data> & { error?: Error }

const contextOf = (headers: Headers = {}) => ({
  // What isn't known yet isn't sent.
  headers: Object.fromEntries(Object.entries(headers).filter(([, value]) => value)),
})

export const sendQuery = <Data, Variables>(
  gqlClient: GqlClient,
  query: TypedDocumentNode<Data, Variables>,
  { variables, headers, mayBeCached, isStrict }: Options<Variables> = {},
) =>
  gqlClient.query({
    query,
    variables: variables as never,
    context: contextOf(headers),
    fetchPolicy: mayBeCached ? undefined : 'no-cache',
    errorPolicy: isStrict ? undefined : 'all',
  }) as Promise<Answer<Data>>

export const sendMutation = <Data, Variables>(
  gqlClient: GqlClient,
  mutation: TypedDocumentNode<Data, Variables>,
  { variables, headers, isStrict }: Options<Variables> = {},
) =>
  gqlClient.mutate({
    mutation,
    variables: variables as never,
    context: contextOf(headers),
    errorPolicy: isStrict ? undefined : 'all',
  }) as Promise<Answer<Data>>

/** Data will do, also with an error beside it. */
export function dataOf<Data>({ data, error }: Answer<Data>) {
  if (error && !hasContent(data)) throw new Error(`GraphQL Error(s): ${error.message || 'Unknown error'}`)
  return data ?? undefined
}

/** An answer in which every field failed still holds their names. */
const hasContent = (data: unknown) => Object.values(data ?? {}).some((field) => field !== null)

/** Data without any error, or a failure that says something. */
export async function flawless<Data>(answer: Promise<Answer<Data>>, failure: string) {
  const { data, error } = await answer.catch((error: Error) => ({ data: undefined, error }))
  if (error) throw error.message ? error : new Error(failure)
  if (!data) throw new Error(failure)
  return data
}
