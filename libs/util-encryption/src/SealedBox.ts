import { AppEncryption, type Encrypted } from './AppEncryption'
import { fromBase64, toBase64 } from './base64'

export type Sealed = Encrypted & { publicKey: string }

// Read when somebody first needs them: the app's start does without.
async function libraries() {
  const [{ x25519 }, { hkdf }, { sha256 }] = await Promise.all([
    import('@noble/curves/ed25519.js'),
    import('@noble/hashes/hkdf.js'),
    import('@noble/hashes/sha2.js'),
  ])
  /** The secret that two key pairs share, as a key for `AppEncryption`. */
  const keyOf = (privateKey: Uint8Array, publicKey: Uint8Array) =>
    toBase64(hkdf(sha256, x25519.getSharedSecret(privateKey, publicKey), undefined, undefined, 32))
  return { x25519, keyOf }
}

/** Texts that can be locked away with a public key at any time, and that only the private key opens again. */
export const SealedBox = {
  async createKeys() {
    const { secretKey, publicKey } = (await libraries()).x25519.keygen()
    return { privateKey: toBase64(secretKey), publicKey: toBase64(publicKey) }
  },

  /** Each text gets a key pair of its own, whose private half nobody keeps. */
  async seal(publicKey: string, text: string): Promise<Sealed> {
    const { x25519, keyOf } = await libraries()
    const own = x25519.keygen()
    const encrypted = await AppEncryption.encryptAes(keyOf(own.secretKey, fromBase64(publicKey)), text)
    return { ...encrypted, publicKey: toBase64(own.publicKey) }
  },

  /** Rejects when the text was changed or belongs to another key. */
  async open(privateKey: string, { publicKey, ...encrypted }: Sealed) {
    const { keyOf } = await libraries()
    return AppEncryption.decryptAes(keyOf(fromBase64(privateKey), fromBase64(publicKey)), encrypted)
  },
}
