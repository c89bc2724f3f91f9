/*
 * An Apollo link that holds an operation back while its nearly expired bearer is renewed, then
 * forwards it with the new one.
 */
import { ApolloLink } from '@apollo/client'
import { HTTP_HEADERS } from '@kuvo/data-access-request-client'
import { from, mergeMap } from 'rxjs'
import { wasJustRenewed } from '../session/refreshKuvoToken'
import type { AppDispatch } from '../types'
import { extractToken, isValidBearerToken, shouldRefreshToken } from './bearer'
import { endSession } from './endSession'
import { needsProductToken, renewForOperation } from './renewForOperation'

export const TOKEN_MIDDLEWARE_SOURCE = 'Token headers link middleware'

/** Renews a bearer that is about to expire before the operation goes out. */
export const TokenHeadersLinkMiddleware = (dispatch: AppDispatch) =>
  new ApolloLink((operation, forward) => {
    const header = operation.getContext().headers?.[HTTP_HEADERS.AUTHORIZATION]
    const token = isValidBearerToken(header) ? extractToken(header) : null
    // An operation without a Bearer header has no token and goes straight on. So does Login, which
    // would otherwise wait for the very token it is meant to bring.
    const isDue = token && shouldRefreshToken(token) && !wasJustRenewed(token) && needsProductToken(operation)
    if (!isDue) return forward(operation)

    const renewal = renewForOperation(operation, dispatch, ({ description, lastLoginDate }) =>
      handleRefreshError(dispatch, description, lastLoginDate),
    )
    // The operation is forwarded only after renewForOperation has put the new bearer into its
    // context; if the renewal throws, it isn't sent at all.
    return from(renewal).pipe(mergeMap(() => forward(operation)))
  })

export const handleRefreshError = (dispatch: AppDispatch, description: string, lastLoginDate: string | null) =>
  endSession(dispatch, { description, source: TOKEN_MIDDLEWARE_SOURCE, lastLoginDate })
