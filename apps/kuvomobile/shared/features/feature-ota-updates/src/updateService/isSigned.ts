const algorithm = { name: 'ECDSA', namedCurve: 'P-256', hash: 'SHA-256' }

/** Whether `signature` (Base64) was made over this very text with the private half of the key. */
export async function isSigned(text: string, signature: string, publicKey: JsonWebKey): Promise<boolean> {
  const key = await crypto.subtle.importKey('jwk', publicKey, algorithm, false, ['verify'])
  const bytes = Uint8Array.from(atob(signature), (character) => character.charCodeAt(0))
  return crypto.subtle.verify(algorithm, key, bytes, new TextEncoder().encode(text))
}
