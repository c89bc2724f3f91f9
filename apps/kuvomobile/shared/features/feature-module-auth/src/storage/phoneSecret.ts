import { COMMON_ACCESS_CONTROL, STORAGE_KEYS } from './authStorage'
import { secureStore } from './secureStore'

const read = () => secureStore.getItem(STORAGE_KEYS.PHONE_SECRET, COMMON_ACCESS_CONTROL)

/** Known to nobody but this phone, through all logins. Fails where the phone can't keep one. */
export async function readPhoneSecret() {
  if (!(await secureStore.isLasting())) throw new Error('The secure store keeps nothing')
  const stored = await read()
  if (stored) return stored
  await secureStore.setItem(STORAGE_KEYS.PHONE_SECRET, crypto.randomUUID(), COMMON_ACCESS_CONTROL)
  const secret = await read()
  if (!secret) throw new Error('The secure store keeps nothing')
  return secret
}
