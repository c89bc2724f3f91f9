import { removeGqlCommonHeader, setGqlCommonHeader } from '@kuvo/data-access-graphql'
import { HTTP_HEADERS, HttpClient } from '@kuvo/data-access-request-client'
import { deviceHeaders } from './deviceHeaders'

let authToken = ''

/**
 * Installs the default headers on both clients: those of the phone and, once there is a product token, its bearer.
 * The app's start calls it without a token.
 */
export function setDefaultHttpHeaders(kuvoToken?: string) {
  for (const [name, value] of Object.entries(deviceHeaders())) if (value) setHeader(name, value)
  if (!kuvoToken) return
  authToken = kuvoToken
  setHeader(HTTP_HEADERS.AUTHORIZATION, `Bearer ${kuvoToken}`)
}

/** The product token in force; empty while nobody is logged in. */
export const getDefaultAuthToken = () => authToken

/** A logout leaves nothing of the session on later requests. */
export function removeSessionHeaders() {
  authToken = ''
  for (const name of [HTTP_HEADERS.AUTHORIZATION, HTTP_HEADERS.SESSION_ID]) {
    HttpClient.removeCommonHeader(name)
    removeGqlCommonHeader(name)
  }
}

function setHeader(name: string, value: string) {
  HttpClient.setCommonHeader(name, value)
  setGqlCommonHeader(name, value)
}
