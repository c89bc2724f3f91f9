import { getRandomValues, randomUUID } from 'expo-crypto'

// The phone's script engine has no random source of its own that is safe for identifiers and keys.
Object.defineProperty(globalThis, 'crypto', { value: { ...globalThis.crypto, getRandomValues, randomUUID } })
