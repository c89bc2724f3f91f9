import { askForFingerprint } from '../biometrics/askForFingerprint.web'
import { open } from './encryptedDatabase.web'
import type { Access } from './secureStore'

const memory = new Map<string, string>()

/**
 * The browser's stand-in for the keychain: values are encrypted with a key that can't be exported. Where the browser
 * has no cryptography (a page that isn't served securely), they live as long as the page.
 */
export const secureStore = {
  async getItem(name: string, access: Access) {
    const value = await read(name)
    if (value !== null && access.requireAuthentication) await askForFingerprint()
    return value
  },

  async setItem(name: string, value: string, access: Access) {
    if (access.requireAuthentication) await askForFingerprint()
    const database = await open()
    if (database) await database.write(name, value)
    else memory.set(name, value)
  },

  async removeItem(name: string) {
    memory.delete(name)
    await (await open())?.remove(name)
  },

  /** Whether what it holds is there the next time too. */
  isLasting: async () => Boolean(await open()),
}

async function read(name: string) {
  const database = await open()
  return database ? database.read(name) : (memory.get(name) ?? null)
}
