type Claims = Record<string, unknown>
export type DecodedToken = { header?: Claims; payload?: Claims; signature?: string }

/** The text of a part, in which letters may have accents. */
function textOf(part: string) {
  try {
    const base64 = part.replaceAll('-', '+').replaceAll('_', '/')
    const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0))
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes)
  } catch (error) {
    console.warn('Failed to decode JWT token', error)
    return '{}'
  }
}

/** Reads what a token says, without asking whether it is genuine. A part that isn't JSON throws. */
function decode(token: string): DecodedToken {
  const [header, payload, signature] = token.split('.')
  if (!header || !payload) return {}
  return { header: JSON.parse(textOf(header)), payload: JSON.parse(textOf(payload)), signature }
}

export const useJwtDecoder = () => decode
