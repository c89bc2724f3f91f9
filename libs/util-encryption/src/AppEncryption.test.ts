/*
 * Holds `AppEncryption` against Node's own AES-256-GCM in both directions, then checks that wrong
 * keys and altered parts are refused. The key is random for each run, and all tests share it.
 */
import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto'
import { AppEncryption } from '.'

const key = randomBytes(32)
const keyText = key.toString('base64')
/**
 * Accents and the emoji take several bytes in UTF-8, so a wrong text encoding would show.
 */
const text = 'Contraseña 🌞 1'

test('speaks the same as the backend’s own library', async () => {
  const { ciphered, iv, authTag } = await AppEncryption.encryptAes(keyText, text)
  const decipher = createDecipheriv('aes-256-gcm', key, Buffer.from(iv, 'base64'))
  // Node takes the tag apart from the text and checks it in `final`, which throws if it doesn't
  // fit.
  decipher.setAuthTag(Buffer.from(authTag, 'base64'))
  expect(decipher.update(ciphered, 'base64', 'utf8') + decipher.final('utf8')).toBe(text)

  const nonce = randomBytes(12)
  const cipher = createCipheriv('aes-256-gcm', key, nonce)
  const sealed = cipher.update(text, 'utf8', 'base64') + cipher.final('base64')
  const parts = { ciphered: sealed, iv: nonce.toString('base64'), authTag: cipher.getAuthTag().toString('base64') }
  await expect(AppEncryption.decryptAes(keyText, parts)).resolves.toBe(text)
})

test('never seals the same text twice alike, and opens nothing that was changed', async () => {
  const sealed = await AppEncryption.encryptAes(keyText, text)
  // Each call draws a new IV, so even equal texts differ.
  expect(await AppEncryption.encryptAes(keyText, text)).not.toEqual(sealed)
  const otherKey = randomBytes(32).toString('base64')
  await expect(AppEncryption.decryptAes(otherKey, sealed)).rejects.toThrow()
  for (const part of ['ciphered', 'iv', 'authTag'] as const) {
    const changed = { ...sealed, [part]: randomBytes(16).toString('base64') }
    await expect(AppEncryption.decryptAes(keyText, changed)).rejects.toThrow()
    await expect(AppEncryption.decryptAes(keyText, { ...sealed, [part]: '' })).rejects.toThrow()
  }
  // Eight Base64 characters hold 6 bytes, which is no AES key length.
  await expect(AppEncryption.encryptAes(keyText.slice(0, 8), text)).rejects.toThrow()
})
