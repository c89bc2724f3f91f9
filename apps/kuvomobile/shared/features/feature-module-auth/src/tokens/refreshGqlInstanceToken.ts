import { ApolloLink } from '@apollo/client'
import { ErrorLink } from '@apollo/client/link/error'
import { getDefaultAuthToken } from '@kuvo/data-access-default-headers'
import { isUnauthenticated } from '@kuvo/data-access-graphql'
import { HTTP_HEADERS } from '@kuvo/data-access-request-client'
import { OperationTypeNode } from 'graphql'
import { from, mergeMap } from 'rxjs'
import { currentSession } from '../session/session'
import type { AppDispatch } from '../types'
import { BEARER_PREFIX } from './bearer'
import { endSession } from './endSession'
import { bearerOf, needsProductToken, renewForOperation, setBearer } from './renewForOperation'

const SOURCE = 'Refreshing GQL instance token'

/** Sends a failed operation once more if that can do no harm, and once with a new bearer when the old one has expired. */
export const refreshGqlInstanceToken = (dispatch: AppDispatch) =>
  new ApolloLink((operation, forward) => {
    const session = currentSession()
    // Somebody else may be logged in by then: what the last person asked for must not happen in their name.
    const isOver = () => session !== currentSession()
    const repeat = new ErrorLink(({ error }) =>
      !isOver() && !isUnauthenticated(error) && isRepeatable(operation) ? forward(operation) : undefined,
    )
    const renew = new ErrorLink(({ error }) => {
      if (isOver() || !isUnauthenticated(error)) return undefined
      const token = getDefaultAuthToken()
      // A guest has nothing to renew.
      if (!token || !bearerOf(operation) || !needsProductToken(operation)) return undefined

      if (bearerOf(operation) !== BEARER_PREFIX + token) {
        // Another operation has renewed it meanwhile.
        setBearer(operation, token)
        return forward(operation)
      }
      const renewal = renewForOperation(operation, dispatch, ({ description, lastLoginDate }) =>
        endSession(dispatch, { description, source: SOURCE, lastLoginDate }),
      )
      return from(renewal).pipe(mergeMap(() => forward(operation)))
    })
    return ApolloLink.from([renew, repeat]).request(operation, forward)
  })

/** The backend may have carried out a mutation whose answer failed; only its idempotency key makes a repeat safe. */
function isRepeatable(operation: ApolloLink.Operation) {
  if (operation.operationType === OperationTypeNode.QUERY) return true
  const names = Object.keys(operation.getContext().headers ?? {}).map((name) => name.toLowerCase())
  return operation.operationType === OperationTypeNode.MUTATION && names.includes(HTTP_HEADERS.IDEMPOTENCY_KEY)
}
