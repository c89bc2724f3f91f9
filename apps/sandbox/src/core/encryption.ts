import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto'
import { badInput } from './errors.ts'
import { settings } from './settings.ts'

const key = Buffer.from(settings.userInformationKey, 'base64')

/** AES-256-GCM under the key that the app shares; all parts in Base64. */
export function encrypt(text: string) {
  const iv = randomBytes(12)
  const cipher = createCipheriv('aes-256-gcm', key, iv)
  const ciphered = Buffer.concat([cipher.update(text, 'utf8'), cipher.final()])
  return {
    ciphered: ciphered.toString('base64'),
    iv: iv.toString('base64'),
    authTag: cipher.getAuthTag().toString('base64'),
  }
}

export function decrypt({ ciphered, iv, authTag }: ReturnType<typeof encrypt>): string {
  try {
    const decipher = createDecipheriv('aes-256-gcm', key, Buffer.from(iv, 'base64'), { authTagLength: 16 })
    decipher.setAuthTag(Buffer.from(authTag, 'base64'))
    return Buffer.concat([decipher.update(Buffer.from(ciphered, 'base64')), decipher.final()]).toString('utf8')
  } catch {
    throw badInput('The encrypted text can’t be read')
  }
}

const strong = [/^\S{8,40}$/, /[a-z]/, /[A-Z]/, /\d/, /[!-/:-@[-`{-~]/]

export const isStrongPassword = (password: string) => strong.every((rule) => rule.test(password))
