import { gcm } from '@noble/ciphers/aes.js'
import { fromBase64, toBase64 } from './base64'

export type Encrypted = { ciphered: string; iv: string; authTag: string }

const ivLength = 12
const tagLength = 16

/**
 * AES-256-GCM as the backend speaks it: a key of 32 bytes, a new IV of 12 bytes for each text, a tag of 16 bytes,
 * texts in UTF-8. Key and parts travel as standard Base64.
 */
export const AppEncryption = {
  encryptAes: async (key: string, text: string): Promise<Encrypted> => {
    const iv = crypto.getRandomValues(new Uint8Array(ivLength))
    const sealed = gcm(fromBase64(key), iv).encrypt(new TextEncoder().encode(text))
    return {
      ciphered: toBase64(sealed.subarray(0, -tagLength)),
      iv: toBase64(iv),
      authTag: toBase64(sealed.subarray(-tagLength)),
    }
  },

  /** Rejects when the parts were changed or belong to another key. */
  decryptAes: async (key: string, { ciphered, iv, authTag }: Encrypted) => {
    const tag = fromBase64(authTag)
    if (tag.length !== tagLength) throw new Error('The authentication tag is incomplete')
    const sealed = Uint8Array.from([...fromBase64(ciphered), ...tag])
    return new TextDecoder().decode(gcm(fromBase64(key), fromBase64(iv)).decrypt(sealed))
  },
}
