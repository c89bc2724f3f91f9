import { CombinedGraphQLErrors } from '@apollo/client/errors'
import type { GraphQLFormattedError } from 'graphql'

export type GraphQLError = GraphQLFormattedError

/** What an operation ended in: the client's answer (`error`) or a plain execution result (`errors`). */
export type GraphQLOutcome<Data = unknown> = {
  data?: Data | null
  error?: unknown
  errors?: readonly GraphQLError[]
  extensions?: Record<string, unknown>
}

export type GraphQLExceptionOptions = { result?: GraphQLOutcome }

export class GraphQLException extends Error {
  override name = 'GraphQLException'
  readonly result?: GraphQLOutcome

  constructor(message: string, options: GraphQLExceptionOptions = {}) {
    super(message)
    this.result = options.result
  }
}

export const isGraphQLException = (value: unknown): value is GraphQLException => value instanceof GraphQLException

/**
 * For whoever goes on without what the server wouldn't tell: `await request(…).catch(orNothing)`. A request that nobody
 * answered still fails.
 */
export function orNothing(error: unknown) {
  if (!isGraphQLException(error)) throw error
  return undefined
}

/** The errors inside a GraphQL answer, each with its message and extensions; none for any other outcome. */
export function getGraphQLErrors(outcome: GraphQLOutcome | null | undefined): readonly GraphQLError[] {
  if (CombinedGraphQLErrors.is(outcome?.error)) return outcome.error.errors
  return outcome?.errors ?? []
}

/** The server says that there is no such thing: asking again won't help. */
export const isNotFound = (error: unknown) =>
  isGraphQLException(error) && getGraphQLErrors(error.result).some(({ extensions }) => extensions?.code === 'NOT_FOUND')

/** The answer's data; an answer with errors becomes one exception with this message. */
export function handleGraphQLErrors<Data>(outcome: GraphQLOutcome<Data> | null | undefined, message: string) {
  return handleGraphQLErrorsWithMapping(outcome, {}, message)
}

/** As `handleGraphQLErrors`, but the first server message that has an entry in the mapping decides what is thrown. */
export function handleGraphQLErrorsWithMapping<Data>(
  outcome: GraphQLOutcome<Data> | null | undefined,
  mapping: Record<string, Error>,
  message: string,
): Data | undefined {
  const errors = getGraphQLErrors(outcome)
  if (errors.length > 0) {
    const mapped = errors.find((error) => Object.hasOwn(mapping, error.message))
    if (mapped) throw mapping[mapped.message]
    throw new GraphQLException(message, { result: outcome?.error ? { data: outcome.data, errors } : (outcome ?? {}) })
  }
  // An unanswered request must not pass for an empty answer.
  if (outcome?.error) throw outcome.error
  return outcome?.data ?? undefined
}
