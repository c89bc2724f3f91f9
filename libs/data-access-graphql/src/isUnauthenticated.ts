import { ServerError } from '@apollo/client/errors'
import { getGraphQLErrors, isGraphQLException } from './errors'

/** The login isn't valid any more, and nothing was done. */
export function isUnauthenticated(error: unknown) {
  if (ServerError.is(error)) return error.statusCode === 401
  return getGraphQLErrors(isGraphQLException(error) ? error.result : { error }).some(
    ({ message, extensions }) => extensions?.code === 'UNAUTHENTICATED' || message.includes('jwt expired'),
  )
}
