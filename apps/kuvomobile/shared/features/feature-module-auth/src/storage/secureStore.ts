import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  type SecureStoreOptions,
  setItemAsync,
  WHEN_UNLOCKED_THIS_DEVICE_ONLY,
} from 'expo-secure-store'
import { confirmPresence } from './confirmPresence'
import { promptText } from './promptText'

export type Access = { requireAuthentication: boolean; keychainService?: string }

/** The phone's keychain or keystore. A slot that requires authentication asks for the person at each read and write. */
export const secureStore = {
  getItem: (name: string, access: Access) => getItemAsync(name, optionsOf(access)),

  async setItem(name: string, value: string, access: Access) {
    if (access.requireAuthentication) await confirmPresence(() => deleteItemAsync(name))
    await setItemAsync(name, value, optionsOf(access))
  },

  removeItem: (name: string) => deleteItemAsync(name),

  isLasting: async () => true,
}

const optionsOf = (access: Access): SecureStoreOptions => ({
  ...access,
  ...(access.requireAuthentication && { authenticationPrompt: promptText() }),
  // A renewal may run while the phone is locked.
  keychainAccessible: access.requireAuthentication
    ? WHEN_UNLOCKED_THIS_DEVICE_ONLY
    : AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
})
