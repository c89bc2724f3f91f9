import type { AuthTokens } from '@kuvo/data-access-identity-provider'
import { clearSessionAuthTokens, readSessionTokens, saveSessionAuthTokens } from './authStorage'
import { reported } from './reported'

let queue: Promise<unknown> = Promise.resolve()

/** One after the other, so that a renewal can't write between a logout's decision and its deletion. */
function inTurn<Result>(task: () => Promise<Result>) {
  const result = queue.then(task)
  queue = result.catch(() => undefined)
  return result
}

export const storeSessionTokens = (tokens: AuthTokens) => inTurn(() => saveSessionAuthTokens(tokens))

export const deleteSessionTokens = () => inTurn(clearSessionAuthTokens)

/**
 * Puts renewed tokens in place of the spent ones; `null` removes them. Does nothing when others are stored or none,
 * because a logout or another login came between.
 */
export const replaceSessionTokens = (spent: AuthTokens, renewed: AuthTokens | null) =>
  inTurn(() =>
    reported(false, async () => {
      const stored = await readSessionTokens()
      if (stored?.refreshToken !== spent.refreshToken) return false
      return renewed ? saveSessionAuthTokens(renewed) : clearSessionAuthTokens()
    }),
  )
