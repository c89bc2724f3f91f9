import type { AuthTokens } from '@kuvo/data-access-identity-provider'

let issued: AuthTokens | undefined

/** The provider's tokens stay in memory until the backend has said whose they are. */
export function keepIssuedTokens(tokens: AuthTokens) {
  issued = tokens
}

export function takeIssuedTokens(accessToken: string) {
  const tokens = issued?.accessToken === accessToken ? issued : undefined
  issued = undefined
  return tokens
}
