export type TokenClaims = { exp?: unknown; sub?: unknown } & Record<string, unknown>

/** The payload of a JSON web token, read without checking its signature; nothing when it can't be read. */
export function readTokenClaims(token: string): TokenClaims | undefined {
  try {
    const base64 = (token.split('.')[1] ?? '').replace(/-/g, '+').replace(/_/g, '/')
    const bytes = Array.from(atob(base64), (char) => `%${char.charCodeAt(0).toString(16).padStart(2, '0')}`)
    const claims = JSON.parse(decodeURIComponent(bytes.join('')))
    return claims && typeof claims === 'object' ? claims : undefined
  } catch {
    return undefined
  }
}
