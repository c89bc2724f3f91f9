import type { ApolloLink } from '@apollo/client'
import { HTTP_HEADERS, isOwnService } from '@kuvo/data-access-request-client'
import { refreshKuvoToken } from '../session/refreshKuvoToken'
import { currentSession } from '../session/session'
import type { AppDispatch } from '../types'
import { BEARER_PREFIX } from './bearer'

type Headers = Record<string, unknown>
type Failure = { description: string; lastLoginDate: string | null }

/**
 * Renews the product token and gives it to the operation. Many operations may wait for one renewal: if it fails, the
 * first of them ends the session.
 */
export async function renewForOperation(
  operation: ApolloLink.Operation,
  dispatch: AppDispatch,
  endSession: (failure: Failure) => void,
) {
  const session = currentSession()
  const result = await refreshKuvoToken({ dispatch })
  if (result.error) {
    if (session === currentSession()) endSession(result)
    throw result.error
  }
  setBearer(operation, result.kuvoToken)
}

export function setBearer(operation: ApolloLink.Operation, token: string) {
  operation.setContext(({ headers }: { headers?: Headers }) => {
    const { [HTTP_HEADERS.AUTHORIZATION]: _old, ...others } = headers ?? {}
    return { headers: { ...others, authorization: BEARER_PREFIX + token } }
  })
}

/** The bearer that the operation carries, in either spelling of the header. */
export function bearerOf(operation: ApolloLink.Operation): unknown {
  const headers: Headers = operation.getContext().headers ?? {}
  return headers.authorization ?? headers[HTTP_HEADERS.AUTHORIZATION]
}

/** The login brings the product token, and another company's service must never see it. */
export function needsProductToken({ operationName, getContext }: ApolloLink.Operation) {
  const { uri } = getContext()
  return operationName !== 'Login' && (!uri || isOwnService(String(uri)))
}
