import type { AuthTokens } from '@kuvo/data-access-identity-provider'
import { SealedBox } from '@kuvo/util-encryption'
import {
  COMMON_ACCESS_CONTROL,
  clearSessionAuthTokens,
  getSessionAuthTokens,
  readSessionTokens,
  STORAGE_KEYS,
  saveSessionAuthTokens,
} from './authStorage'
import { reported } from './reported'
import { secureStore } from './secureStore'

const { AUTH_TOKENS_SEALED } = STORAGE_KEYS

let queue: Promise<unknown> = Promise.resolve()

/** One after the other, so that a renewal can't write between a logout's decision and its deletion. */
function inTurn<Result>(task: () => Promise<Result>) {
  const result = queue.then(task)
  queue = result.catch(() => undefined)
  return result
}

export const storeSessionTokens = ({ accessToken, refreshToken }: AuthTokens) =>
  inTurn(() => saveSessionAuthTokens({ accessToken, refreshToken }))

export const deleteSessionTokens = () => inTurn(clearSessionAuthTokens)

/**
 * Leaves no token where it can be read without a prompt. With a key they wait sealed for whoever has its other half;
 * without one they are given back, so that they can be revoked.
 */
export const putAwaySessionTokens = (publicKey?: string) =>
  inTurn(async () => {
    const tokens = await getSessionAuthTokens()
    const isSealed = Boolean(tokens && publicKey && (await seal(tokens, publicKey)))
    await clearSessionAuthTokens()
    return isSealed ? null : tokens
  })

const seal = (tokens: AuthTokens, publicKey: string) =>
  reported(false, async () => {
    const sealed = await SealedBox.seal(publicKey, JSON.stringify(tokens))
    await secureStore.setItem(AUTH_TOKENS_SEALED, JSON.stringify(sealed), COMMON_ACCESS_CONTROL)
    return true
  })

const readSealed = () => secureStore.getItem(AUTH_TOKENS_SEALED, COMMON_ACCESS_CONTROL)

export const hasSealedTokens = () => reported(false, async () => Boolean(await readSealed()))

/** Makes the sealed tokens the session's again; tells whether there were any. */
export const openSealedTokens = (privateKey: string) =>
  inTurn(() =>
    reported(false, async () => {
      const sealed = await readSealed()
      if (!sealed) return false
      const isStored = await saveSessionAuthTokens(JSON.parse(await SealedBox.open(privateKey, JSON.parse(sealed))))
      if (isStored) await secureStore.removeItem(AUTH_TOKENS_SEALED)
      return isStored
    }),
  )

export const deleteSealedTokens = () =>
  inTurn(() =>
    reported(false, async () => {
      await secureStore.removeItem(AUTH_TOKENS_SEALED)
      return true
    }),
  )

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
