import { useApolloClient } from '@kuvo/data-access-graphql'
import { getClientCart, postOmsSessionPing, vtexLogin } from '@kuvo/shared-feature-marketplace'
import { MARKETPLACE_ACTIONS, useAuth } from '@kuvo/shared-state'
import { focusManager, onlineManager } from '@tanstack/react-query'
import { useCallback, useEffect, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { useRetryBackoff } from '../useRetryBackoff'
import { type DecodedToken, useJwtDecoder } from './useJwtDecoder'
import { useVtexSession } from './useVtexSession'

/** A token is renewed while it still holds. One that doesn't say how long counts as short. */
const MARGIN_MS = 60_000
const USUAL_LIFE_MS = 15 * 60_000
const LONGEST_WAIT_MS = 2 ** 31 - 1

type Login = 'needed' | 'failed' | { renewIn: number }

/** While a client is logged in, the store holds a token with which the shop knows their cart. */
export function useVtexLogin() {
  const gqlClient = useApolloClient()
  const dispatch = useDispatch()
  const decode = useJwtDecoder()
  const session = useVtexSession()
  const { id, isLoggedIn } = useAuth()
  const clientId = isLoggedIn ? id : undefined
  const [login, setLogin] = useState<Login>('needed')
  const current = useRef(clientId)
  const latestSession = useRef(session)
  useEffect(() => {
    current.current = clientId
    latestSession.current = session
  })

  const logIn = useCallback(async () => {
    const asked = current.current
    if (!asked) return
    const answer = await vtexLogin({ gqlClient })
    // Whoever has logged in meanwhile gets a token of their own.
    if (asked !== current.current) return
    if (!answer?.authOmsToken) return setLogin('failed')

    const authOMSToken = answer.authOmsToken
    dispatch(MARKETPLACE_ACTIONS.setAuthOMSToken(authOMSToken))
    setLogin({ renewIn: renewalOf(authOMSToken, decode) })

    const { sessionId: omsSession, anonymousId: omsAnonymous } = latestSession.current
    void postOmsSessionPing({ gqlClient, authOMSToken, omsSession, omsAnonymous })
    const { cartId } = await getClientCart({ gqlClient, authOMSToken })
    // Without an id the read has failed, and tells nothing about the cart.
    if (cartId && asked === current.current) dispatch(MARKETPLACE_ACTIONS.setCartId(cartId))
  }, [gqlClient, dispatch, decode])

  useEffect(() => {
    setLogin('needed')
    if (clientId) logIn()
  }, [clientId, logIn])

  useEffect(() => {
    if (typeof login !== 'object') return
    const timer = setTimeout(logIn, login.renewIn)
    return () => clearTimeout(timer)
  }, [login, logIn])

  const isOut = clientId !== undefined && login === 'failed'
  useRetryBackoff(logIn, undefined, undefined, isOut)
  // After a few failures the next try may be half an hour away, and nobody can buy until then.
  useEffect(() => {
    if (!isOut) return
    const comeBack = (isBack: boolean) => void (isBack && logIn())
    const stops = [focusManager.subscribe(comeBack), onlineManager.subscribe(comeBack)]
    return () => {
      for (const stop of stops) stop()
    }
  }, [isOut, logIn])
}

function renewalOf(token: string, decode: (token: string) => DecodedToken) {
  let life = USUAL_LIFE_MS
  try {
    const { exp } = decode(token).payload ?? {}
    if (typeof exp === 'number') life = exp * 1000 - Date.now()
  } catch (error) {
    console.warn('The token of the shop can’t be read', error)
  }
  // One that is about to end isn't asked for again at once, or a wrong clock would flood the server.
  return Math.min(Math.max(life - MARGIN_MS, MARGIN_MS / 2), LONGEST_WAIT_MS)
}
