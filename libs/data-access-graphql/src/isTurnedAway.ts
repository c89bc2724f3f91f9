import { ServerError } from '@apollo/client/errors'
import { getGraphQLErrors, isGraphQLException } from './errors'
import { isUnauthenticated } from './isUnauthenticated'

const codes: unknown[] = ['FORBIDDEN', 'TOO_MANY_REQUESTS', 'IDEMPOTENCY_KEY_REUSED']

/** Whoever stands before the service said no. Of an earlier try of the same request that tells nothing. */
export const isTurnedAway = (error: unknown) =>
  ServerError.is(error) ||
  isUnauthenticated(error) ||
  (isGraphQLException(error) &&
    getGraphQLErrors(error.result).some(({ extensions }) => codes.includes(extensions?.code)))
