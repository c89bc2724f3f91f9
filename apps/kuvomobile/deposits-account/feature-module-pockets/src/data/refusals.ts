import { failureOf, GraphQLException, getGraphQLErrors, isGraphQLException } from '@kuvo/data-access-graphql'

interface Answer {
  success: boolean
  message?: string | null
}

const SAID_NO = 'SAID_NO'

/** An answer that says “no” is a refusal like any other; what it says is meant for the person. */
export function orRefused<Given extends Answer>(answer: Given) {
  if (answer.success) return answer
  const message = answer.message ?? ''
  throw new GraphQLException(message, { result: { errors: [{ message, extensions: { code: SAID_NO } }] } })
}

const errorsOf = (error: unknown) => (isGraphQLException(error) ? getGraphQLErrors(error.result) : [])

/** No more pockets fit in. */
export const isFull = (error: unknown) =>
  errorsOf(error).some(({ extensions }) => extensions?.code === 'MAX_POCKETS_REACHED')

/** What a failure comes down to, and the server's own words where it has any for people. */
export const reasonOf = (error: unknown) => ({
  context: failureOf(error),
  reason: errorsOf(error).find(({ extensions }) => extensions?.code === SAID_NO)?.message ?? '',
})
