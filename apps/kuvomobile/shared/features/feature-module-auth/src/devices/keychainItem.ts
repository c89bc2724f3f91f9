import { COMMON_ACCESS_CONTROL } from '../storage/authStorage'
import { secureStore } from '../storage/secureStore'

// Service and account share one name.
const accessTo = (name: string) => ({ ...COMMON_ACCESS_CONTROL, keychainService: name })

export const readKeychainItem = (name: string) => secureStore.getItem(name, accessTo(name))
export const writeKeychainItem = (name: string, value: string) => secureStore.setItem(name, value, accessTo(name))
